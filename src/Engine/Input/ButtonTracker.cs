namespace Skyline.Engine.Input;

/// <summary>Tracks one key or button and its edges, per frame and per physics step.</summary>
internal struct ButtonTracker
{
    private Change _coming;
    private Change _owed;
    private Change _frame;
    private Change _step;

    public bool IsDown { get; private set; }

    public void Set(bool isDown)
    {
        if (IsDown != isDown)
        {
            IsDown = isDown;
            _coming |= isDown ? Change.WentDown : Change.WentUp;
        }
    }

    public readonly bool Has(Change change, bool inStep) => ((inStep ? _step : _frame) & change) != 0;

    /// <summary>Publishes the pending edges for this frame and, unless paused, for the next physics step.</summary>
    public void BeginFrame(bool isPaused)
    {
        _frame = _coming;
        _owed = isPaused ? Change.None : _owed | _coming;
        _coming = Change.None;
    }

    public void BeginStep()
    {
        _step = _owed;
        _owed = Change.None;
    }

    [Flags]
    public enum Change : byte
    {
        None = 0,
        WentDown = 1,
        WentUp = 2,
    }
}
