import './webLook.css';
