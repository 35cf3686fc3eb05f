namespace Skyline.Utilities.Collections;

/// <summary>When an element of a list that is played again and again takes part.</summary>
public enum LoopType
{
    FirstPassOnly = 0,
    RepeatOnly = 1,
    Any = 2,
}
