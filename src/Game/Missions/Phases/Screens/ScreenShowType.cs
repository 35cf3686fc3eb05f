namespace Skyline.Missions.Phases.Screens;

/// <summary>What to do with a window. Being shown and being visible are independent states.</summary>
public enum ScreenShowType
{
    Show = 0,
    Hide = 1,
    MakeVisible = 2,
    MakeInvisible = 3,
    HideAndMakeInvisible = 4,
    HideAndMakeVisible = 5,
    ShowAndMakeVisible = 6,
    ShowAndMakeInvisible = 7,
}
