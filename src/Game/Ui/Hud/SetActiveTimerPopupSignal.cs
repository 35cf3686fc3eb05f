namespace Skyline.Ui.Hud;

/// <summary>Shows or hides the time that is left for a task.</summary>
public readonly record struct SetActiveTimerPopupSignal(bool State, float Duration);
