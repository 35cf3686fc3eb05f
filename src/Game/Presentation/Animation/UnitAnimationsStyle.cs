/*
 * Holds the animator's indices for one stance and hands out its special idles in rotation,
 * starting at a random entry.
 */
using Skyline.Utilities.Randomness;

namespace Skyline.Presentation.Animation;

/// <summary>How a unit stands and walks in one mood.</summary>
public sealed class UnitAnimationsStyle
{
    private readonly int[] _specialIdleSet;
    private int _currentSpecialIdleIndex;

    public UnitAnimationsStyle(int idle, int specialIdle, int moveStyle, UnitAnimationStyleType styleType)
        : this(idle, [specialIdle], moveStyle, styleType)
    {
    }

    public UnitAnimationsStyle(int idle, int[] specialIdles, int moveStyle, UnitAnimationStyleType styleType)
    {
        Idle = idle;
        MoveStyle = moveStyle;
        StyleType = styleType;
        _specialIdleSet = specialIdles;
        // One entry that differs from the normal idle is enough: with idle 3, [3, 3] gives false
        // and [3, 5] true. An empty set gives false too, which keeps SpecialIdles from asking for
        // an entry.
        HasSpecialIdle = Array.Exists(specialIdles, special => special != idle);
        _currentSpecialIdleIndex = RandomServiceProvider.GetDefault().Range(0, specialIdles.Length);
    }

    public int Idle { get; }

    public int MoveStyle { get; }

    public UnitAnimationStyleType StyleType { get; }

    public bool HasSpecialIdle { get; }

    /// <summary>The next one in turn.</summary>
    public int SpecialIdle()
    {
        var idle = _specialIdleSet[_currentSpecialIdleIndex];
        // Wraps at the end: a set of three started at 1 gives entries 1, 2, 0, 1.
        _currentSpecialIdleIndex = (_currentSpecialIdleIndex + 1) % _specialIdleSet.Length;
        return idle;
    }
}
