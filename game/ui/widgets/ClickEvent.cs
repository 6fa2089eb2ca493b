/// <summary>Hears a click, with the pointer that made it.</summary>
public delegate void ClickEvent(Pointer pointer);
