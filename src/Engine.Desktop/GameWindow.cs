using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Desktop.Audio;
using Skyline.Engine.Desktop.Debugging;
using Skyline.Engine.Desktop.Input;
using Skyline.Engine.Desktop.Rendering;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Engine.Desktop;

/// <summary>The window in which a running game is seen, heard and played.</summary>
public sealed class GameWindow : IDisposable, IScreenshotTaker
{
    /// <summary>
    /// Shader time is single precision, so it begins anew after so many seconds, before it loses accuracy. Clouds, waves and barriers are then
    /// where they began.
    /// </summary>
    internal const double ShaderPeriod = 2500d;

    /// <summary>No window system, no OpenGL, a version before 3.3, no usable pixel format.</summary>
    private static readonly string[] OpeningErrors =
        ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>The preference that remembers what the player has chosen by F11.</summary>
    private const string StartsFullScreen = "FullScreen";

    /// <summary>How much of the display a new window may cover: the title bar and the taskbar need the rest.</summary>
    private const float LargestPart = 0.85f;

    /// <summary>Makes up for what a GPU draws after the world, where it may have to wait for the display.</summary>
    private const float UntimedWork = 1.2f;

    private readonly Runtime _runtime;
    private readonly WindowSettings _settings;
    private readonly TextureCache _textures;
    private readonly WorldRenderer _world;
    private readonly ScreenCapture _screenshots;
    private readonly PassTimes _times;
    private readonly UiRenderer _ui;
    private readonly WindowsSessionEnd? _sessionEnd;
    private readonly StickyKeysHotkey? _stickyKeys;
    private readonly SoundDevice? _sound;
    private DebugPanelView? _debugPanel;
    private readonly DynamicResolution _resolution = new();
    private readonly GpuTimer? _timer;
    private readonly IdleCollector _garbage = new();
    private readonly FreedMemory _freed;
    private readonly WindowFocus _focus = new();
    private readonly FullScreen _fullScreen = new();
    private readonly double _shortestFrame;
    private double _lastFrame;
    private float _work = float.PositiveInfinity;

    public unsafe GameWindow(Runtime runtime, WindowSettings settings)
    {
        _runtime = runtime;
        runtime.UrlRequested += static url => Process.Start(new ProcessStartInfo(url.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        _settings = settings;
        _screenshots = new ScreenCapture(settings.Screenshots);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&LogLine);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        X11Display.RefuseInputMethod();
        Raylib.InitWindow(settings.Width, settings.Height, settings.Title);
        if (settings.Icon is not null && !OperatingSystem.IsMacOS())
        {
            ShowIcon(settings.Icon);
        }

        Raylib.SetExitKey(KeyboardKey.Null);
        if (settings.FitsDisplay && !OperatingSystem.IsMacOS())
        {
            FitDisplay();
        }

        if (settings.IsFullScreen || (settings.FitsDisplay && runtime.Preferences.GetBool(StartsFullScreen)))
        {
            _fullScreen.Enter();
        }

        // Some drivers give pictures the window's new size only after the first, and that of the loading stands for a second.
        Raylib.SwapScreenBuffer();
        PublishSize();
        _shortestFrame = ShortestFrame();
        Log.Record(LogLevel.Info, $"Drawn by {OpenGl.RendererName}");
        runtime.Rendering.HasGpu = GpuInfo.HasGpu();
        runtime.Rendering.GpuMemory = OpenGl.ReadMemory();
        runtime.ProcessorFrequency = ProcessorInfo.ReadFrequency();
        _freed = new FreedMemory(runtime.Clock);
        _textures = new TextureCache(runtime.Clock);
        _times = new PassTimes(runtime.Clock, settings.MeasuresPasses);
        var waitsForAssets = settings.FrameTime is not null || settings.HasFixedResolution;
        _world = new WorldRenderer(_textures, _times, runtime.Clock, waitsForAssets);
        _ui = new UiRenderer(_textures);
        _timer = runtime.Rendering.HasGpu ? new GpuTimer() : null;
        _world.WorldDrawn += camera =>
        {
            _ui.DrawInWorld(runtime.Ui, camera);
            if (camera == runtime.Cameras.Output)
            {
                _timer?.End();
            }
        };
        runtime.Input.Device = new InputDevice(runtime.Clock);
        _sessionEnd = OperatingSystem.IsWindows() ? new WindowsSessionEnd(SaveAndQuit) : null;
        _stickyKeys = OperatingSystem.IsWindows() ? new StickyKeysHotkey(runtime) : null;
        if (settings.FrameTime is null)
        {
            DisplaySleep.Prevent(settings.Title);
        }

        _sound = settings.IsSilent ? null : new SoundDevice(runtime.Clock);
        runtime.On(FramePhase.Input, PollWindow);
        runtime.On(FramePhase.Rendering, Draw);
        _lastFrame = runtime.Clock.SourceTime;
    }

    public static bool IsClosed => Raylib.WindowShouldClose();

    /// <summary>Runs frames until the window closes, the frame limit is reached or the game quits.</summary>
    public void Run()
    {
        while (!IsClosed && !_runtime.IsQuitRequested && (_settings.Frames == 0 || _runtime.Clock.Frame < _settings.Frames))
        {
            Frame();
            LimitFrameRate();
            WaitWhileMinimized();
        }

        if (_settings.MeasuresPasses)
        {
            Log.Print(_times.ToString());
        }
    }

    public void Frame()
    {
        var now = _runtime.Clock.SourceTime;
        var seconds = (float)(now - _lastFrame);
        if (_settings is { FrameTime: null, HasFixedResolution: false } && !_runtime.Ui.HidesWorld)
        {
            _resolution.RecordFrame(seconds, _work);
        }

        _lastFrame = now;
        _runtime.Frame(_settings.FrameTime ?? seconds);
    }

    /// <summary>Renders every kind of material off-screen, so that no frame of play stalls on a shader.</summary>
    public void WarmUpShaders()
    {
        using var warmup = new ShaderWarmup(_runtime);
        _times.BeginFrame();
        _world.DrawToTexture(_runtime.Rendering, warmup.OffscreenCamera, time: 0f);
        _world.DrawToScreen(_runtime.Rendering, warmup.Camera, scale: 0.5f, time: 0f);
    }

    public void Take(string name) => _screenshots.Request(name);

    public void Dispose()
    {
        _timer?.Dispose();
        _ui.Dispose();
        _runtime.Input.Device = null;
        _runtime.Audio.Device = null;
        _sound?.Dispose();
        _world.Dispose();
        _textures.Dispose();
        _stickyKeys?.Dispose();
        _sessionEnd?.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>Slightly less than the fastest display's refresh interval, so that vsync alone sets the pace where it works.</summary>
    private static double ShortestFrame()
    {
        var rate = 60;
        for (var display = 0; display < Raylib.GetMonitorCount(); display++)
        {
            rate = Math.Max(rate, Raylib.GetMonitorRefreshRate(display));
        }

        return 0.9 / rate;
    }

    /// <summary>The title bar, the taskbar and the window switcher each pick the size that suits them.</summary>
    private static unsafe void ShowIcon(VectorSprite icon)
    {
        ReadOnlySpan<int> sizes = [16, 32, 48, 128];
        var images = stackalloc Image[sizes.Length];
        for (var i = 0; i < sizes.Length; i++)
        {
            images[i] = Raylib.GenImageColor(sizes[i], sizes[i], Color.Blank);
            icon.Render(sizes[i], sizes[i]).CopyTo(new Span<byte>(images[i].Data, sizes[i] * sizes[i] * 4));
        }

        Raylib.SetWindowIcons(images, sizes.Length);
        for (var i = 0; i < sizes.Length; i++)
        {
            Raylib.UnloadImage(images[i]);
        }
    }

    /// <summary>Windows and X11 count a window's size in pixels, which are smaller on a scaled display.</summary>
    private void FitDisplay()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var display = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var size = Vector2.Min(new Vector2(_settings.Width, _settings.Height) * Raylib.GetWindowScaleDPI(), display * LargestPart);
        var corner = Raylib.GetMonitorPosition(monitor) + (display - size) / 2f;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>Limits the frame rate: vsync may be off in the driver, and some drivers never wait for a covered window.</summary>
    private void LimitFrameRate()
    {
        var shortest = _runtime.Rendering is { HasGpu: false, Quality.FrameRateLimit: > 0 and var rate } ? 1d / rate : _shortestFrame;
        var rest = _lastFrame + shortest - _runtime.Clock.SourceTime;
        if (_settings.FrameTime is null && rest > 0d)
        {
            Thread.Sleep(TimeSpan.FromSeconds(rest));
        }
    }

    /// <summary>The library's own wait would begin mid-frame, before the game has been told that it lost focus.</summary>
    private void WaitWhileMinimized()
    {
        while (Raylib.IsWindowMinimized() && !IsClosed && !_runtime.IsQuitRequested)
        {
            Thread.Sleep(50);
            Raylib.PollInputEvents();
        }
    }

    private void SaveAndQuit()
    {
        _runtime.Preferences.Save();
        _runtime.Quit();
    }

    private void PublishSize()
    {
        // Some systems give a minimized window no size at all.
        if (new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) is { X: > 0f, Y: > 0f } size)
        {
            _runtime.Ui.ScreenSize = _runtime.Cameras.Output.Size = size;
        }
    }

    private void PollWindow()
    {
        if (_runtime.Input.WasPressed(Key.F11))
        {
            _runtime.Preferences.Set(StartsFullScreen, _fullScreen.Toggle());
        }

        PublishSize();
        if (_runtime.Audio.Device is null && _sound?.TryOpen() is true)
        {
            _runtime.Audio.Device = _sound;
        }

        var hasFocus = _focus.IsHeld();
        if (_settings.FrameTime is null && hasFocus != _runtime.HasFocus)
        {
            _runtime.ChangeFocus(hasFocus);
        }
    }

    private void Draw()
    {
        if (_runtime.Rendering.UndrawnFrame == _runtime.Clock.Frame || (_settings.DrawsOnlyScreenshots && !_screenshots.IsRequested))
        {
            return;
        }

        // An error may have ended the last frame in any pass.
        Rlgl.DisableScissorTest();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.EnableDepthMask();
        OpenGl.ReverseDepth(false);
        var camera = _runtime.Cameras.Output;
        _times.BeginFrame();
        var time = (float)(_runtime.Clock.GameTime % ShaderPeriod);
        for (var i = 0; i < _runtime.Cameras.OffscreenCameras.Count; i++)
        {
            _world.DrawToTexture(_runtime.Rendering, _runtime.Cameras.OffscreenCameras[i], time);
        }

        if (_runtime.Ui.HidesWorld)
        {
            Rlgl.Viewport(0, 0, (int)camera.Size.X, (int)camera.Size.Y);
        }
        else
        {
            _timer?.Begin();
            _world.DrawToScreen(_runtime.Rendering, camera, _resolution.Scale, time);
        }

        _world.ReleaseUnused();
        _ui.DrawOnScreen(_runtime.Ui);
        if (_runtime.DebugPanel is { } panel)
        {
            (_debugPanel ??= new DebugPanelView(_runtime)).Draw(panel);
        }

        _times.End("windows");
        _screenshots.SaveFrame(_runtime.Clock.Frame);
        _freed.Return();

        // The display's next refresh is some way off, and the GPU is busy meanwhile.
        if (_runtime.Clock.SourceTime - _lastFrame < _shortestFrame / 2d)
        {
            _garbage.Run();
        }

        _work = MeasureWork();
        Raylib.SwapScreenBuffer();
        _times.End("show");
    }

    /// <summary>The seconds that this frame has taken so far, without any wait for the display.</summary>
    private float MeasureWork()
    {
        if (_timer is not null)
        {
            return _timer.Seconds * UntimedWork;
        }

        // Software rendering waits for its threads before it shows the picture, anyway.
        OpenGl.Finish();
        return (float)(_runtime.Clock.SourceTime - _lastFrame);
    }

    /// <summary>Copies what the window shows.</summary>
    internal Texture ReadScreen() => ScreenCapture.Read();

    /// <summary>Copies a render texture back into its CPU-side pixels.</summary>
    internal void ReadBack(Texture texture) => _textures.ReadBack(texture);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe void LogLine(int level, sbyte* text, sbyte* arguments)
    {
        if (SoundDevice.IsSearchingAgain)
        {
            return;
        }

        var message = Logging.GetLogMessage((IntPtr)text, (IntPtr)arguments);
        if (Array.Exists(OpeningErrors, error => message.StartsWith(error, StringComparison.Ordinal)))
        {
            // The library would go on without a context and crash, and no exception can pass through its native frames.
            StartupError.Show(
                "The game needs a display and OpenGL 3.3: install or update the graphics driver, and start it on the computer itself, "
                + "not over a remote desktop.");
            Environment.Exit(1);
        }

        if (level >= (int)TraceLogLevel.Error)
        {
            Log.Error(message);
        }
        else
        {
            Log.Warning(message);
        }
    }
}
