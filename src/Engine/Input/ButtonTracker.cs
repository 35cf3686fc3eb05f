namespace Skyline.Engine.Input;

/// <summary>Tracks one key or button and its edges, per frame and per physics step.</summary>
internal struct ButtonTracker
{
    private Change _coming;
    private Change _owed;
    private Change _frame;
    private Change _step;
    private bool _isDown;
    private bool _isConsumed;

    public readonly bool IsDown => _isDown && !_isConsumed;

    public void Set(bool isDown)
    {
        if (IsDown != isDown && !_isConsumed)
        {
            _coming |= isDown ? Change.WentDown : Change.WentUp;
        }

        _isDown = isDown;
        _isConsumed &= isDown;
    }

    public void Consume()
    {
        _isConsumed = _isDown;
        _coming = _owed = _frame = _step = Change.None;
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
