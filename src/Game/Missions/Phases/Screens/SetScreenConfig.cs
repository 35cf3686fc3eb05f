namespace Skyline.Missions.Phases.Screens;

/// <summary>One change to one window.</summary>
/// <param name="ScreenShowType">The change.</param>
/// <param name="ScreenType">The window.</param>
/// <param name="IsPopupSingle">Addresses the popup's shared instance.</param>
/// <param name="StartOnPrepare">Applied while the mission is prepared instead of when the phase is entered.</param>
public sealed record SetScreenConfig(
    ScreenShowType ScreenShowType, UIScreenType ScreenType, bool IsPopupSingle = true, bool StartOnPrepare = false);
