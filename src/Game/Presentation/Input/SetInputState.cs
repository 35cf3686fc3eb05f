namespace Skyline.Presentation.Input;

/// <summary>A button has changed; the duration is the seconds since it went down.</summary>
public delegate void SetInputState(string action, ButtonState state, float duration);
