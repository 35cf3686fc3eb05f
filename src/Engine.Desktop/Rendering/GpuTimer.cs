namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Measures how long the GPU works on a part of the frame. Nothing waits for the result, which is some frames old.</summary>
internal sealed unsafe class GpuTimer : IDisposable
{
    private const uint TimeElapsed = 0x88BF;
    private const uint Result = 0x8866;
    private const uint ResultAvailable = 0x8867;

    private readonly IntPtr _begin = OpenGl.Find("glBeginQuery");
    private readonly IntPtr _end = OpenGl.Find("glEndQuery");
    private readonly IntPtr _read = OpenGl.Find("glGetQueryObjectuiv");
    private readonly uint _query;
    private bool _isRunning;
    private bool _isPending;

    public GpuTimer()
    {
        uint query;
        ((delegate* unmanaged<int, uint*, void>)OpenGl.Find("glGenQueries"))(1, &query);
        _query = query;
    }

    /// <summary>Infinite until it is known, and with drivers that don't tell.</summary>
    public float Seconds { get; private set; } = float.PositiveInfinity;

    public void Begin()
    {
        if (_isPending && Read(ResultAvailable) != 0)
        {
            _isPending = false;
            Seconds = Read(Result) is > 0 and var nanoseconds ? nanoseconds * 1e-9f : float.PositiveInfinity;
        }

        if (!_isPending && !_isRunning)
        {
            _isRunning = true;
            ((delegate* unmanaged<uint, uint, void>)_begin)(TimeElapsed, _query);
        }
    }

    public void End()
    {
        if (_isRunning)
        {
            _isRunning = false;
            _isPending = true;
            ((delegate* unmanaged<uint, void>)_end)(TimeElapsed);
            // Else the GPU would get this only after the driver has waited for the display.
            OpenGl.Flush();
        }
    }

    public void Dispose()
    {
        var query = _query;
        ((delegate* unmanaged<int, uint*, void>)OpenGl.Find("glDeleteQueries"))(1, &query);
    }

    private uint Read(uint what)
    {
        uint value;
        ((delegate* unmanaged<uint, uint, uint*, void>)_read)(_query, what, &value);
        return value;
    }
}
