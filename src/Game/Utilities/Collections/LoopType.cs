namespace Skyline.Utilities.Collections;

/// <summary>Which passes of a looping list an element appears in.</summary>
public enum LoopType
{
    FirstPassOnly = 0,
    RepeatOnly = 1,
    Any = 2,
}
