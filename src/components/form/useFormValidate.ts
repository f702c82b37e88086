import { useRef, useState } from 'react';

/** Knows whether all fields of a form are valid; each field reports under its name. */
export function useFormValidate() {
  const fields = useRef<Record<string, boolean>>({});
  const [isFormInvalid, setIsFormInvalid] = useState(false);

  function fieldValidChangedCallback(valid: boolean, name?: string) {
    if (!name) {
      throw new Error("No field's name. ( The component needs to assign to prop of name. )");
    }
    fields.current[name] = valid;
    setIsFormInvalid(Object.values(fields.current).includes(false));
  }
  return { isFormInvalid, fieldValidChangedCallback };
}
