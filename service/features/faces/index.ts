/*
 * Registers, lists, deletes and searches the faces of teachers. A face is found by comparing the
 * Base64 text of its picture, not by looking at the image. All operations share data.faces;
 * registering appends to it, and the search relies on that order to prefer the newest. Teachers
 * named in a request are checked against the institution first.
 */
import { readFileSync } from 'node:fs';
import type { FaceSearchAnswer } from '@/features/teacherFace/types';
import type { Start } from '../../data/shared.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution } from '../../records.ts';
import { listOf, number, oneOf, WrongRequest } from '../../shapes.ts';
import { taggedPictures } from './pictures.ts';

/**
 * One entry for each registration, so a teacher can have several.
 */
interface Face {
  institutionId: number;
  teacherId: number;
  /** The very file, in Base64: only that is recognised. */
  picture: string;
}

/** Whom a browser's camera shows that sees nobody else. */
const portrait = new URL('../../../assets/img/faceRegister/portrait.png', import.meta.url);

export const records = {
  // Reads the portrait from disk when the records are created, so the file must be there by then.
  faces: ({ teachers }: Start): Face[] =>
    teachers
      .filter(({ email }) => email === 'teacher@hidamari.example')
      .map(({ id, institutionId }) => {
        return { institutionId, teacherId: id, picture: readFileSync(portrait, 'base64') };
      }),
};

const path = '/api/intelligence/v4/face';
const teacherIds = { extendTagList: listOf(number) };

export const operations = [
  operation(`POST ${path}/register/teacher`, {
    body: taggedPictures,
    answer: ({ data, institution, body: { tag, pictures } }) => {
      // The tag carries the teacher's id as text: "12" becomes 12.
      const [teacher] = findOwn(data.teachers, [Number(tag)], institution);
      const [picture, another] = pictures;
      // Exactly one picture is accepted; none, or a second one, is an error.
      if (!teacher || !picture || another) throw new WrongRequest('one picture of one teacher');
      data.faces.push({ institutionId: institution.id, teacherId: teacher.id, picture });
      return { success: true };
    },
  }),

  operation(`POST ${path}/face-list/teacher`, {
    body: { ...teacherIds, isIncludeImage: oneOf(false) },
    answer: ({ data, institution, body }) => {
      findOwn(data.teachers, body.extendTagList, institution);
      // A teacher who registered twice appears twice in the answer. The pictures themselves are
      // not sent.
      const faces = data.faces.filter(({ teacherId }) => body.extendTagList.includes(teacherId));
      return { data: faces.map(({ teacherId }) => ({ extendTag: teacherId })) };
    },
  }),

  operation(`POST ${path}/batch-delete/teacher`, {
    body: teacherIds,
    answer: ({ data, institution, body }) => {
      findOwn(data.teachers, body.extendTagList, institution);
      // Removes every face of the named teachers and replaces the array with a new one.
      data.faces = data.faces.filter(({ teacherId }) => !body.extendTagList.includes(teacherId));
      return { success: true };
    },
  }),

  operation(`POST ${path}/search/teacher`, {
    body: taggedPictures,
    answer: ({ data, institution, body: { tag, pictures } }) => {
      if (tag !== '') throw new WrongRequest('a search has no tag');
      const faces = ofInstitution(data.faces, institution);
      // One answer for each picture, in the order they were sent, with null for a face nobody has
      // registered.
      const answers = pictures.map((picture): FaceSearchAnswer => {
        // Who has registered the face last.
        const face = faces.findLast((known) => known.picture === picture);
        // Without a matching face the id sought is undefined, which no teacher has, so the answer
        // becomes null.
        const teacher = data.teachers.find(({ id }) => id === face?.teacherId);
        return teacher ? { extendTag: teacher.id, extendName: teacher.name } : null;
      });
      return { data: answers };
    },
  }),
];
