using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Audio;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Tasks;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Debugging;
using Skyline.Engine.Input;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using Skyline.Engine.Ui;

namespace Skyline.Engine.Core;

/// <summary>The headless game loop: owns the clocks, scenes, coroutines and engine systems. One per process at a time.</summary>
public sealed class Runtime : IDisposable
{
    private static Runtime? _current;

    private readonly List<Action>[] _phases = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Action>())];
    private readonly ITimeSource _time;

    /// <summary>Starts a game. By default time advances only with frames and preferences are kept in memory.</summary>
    public Runtime(ITimeSource? time = null, Preferences? preferences = null, Guid? seed = null)
    {
        if (_current is not null)
        {
            throw new InvalidOperationException("A game is already running in this process.");
        }

        _current = this;
        _time = time ?? new ManualTimeSource();
        Clock = new Clock(_time);
        Preferences = preferences ?? new Preferences();
        Seed = seed ?? Guid.NewGuid();
        Coroutines = new CoroutineScheduler(this);
        Tasks = new TaskPump(this);
        Input = new InputSystem(this);
        Scenes = new SceneManager(this);
        Physics = new PhysicsWorld(this);
        Cameras = new CameraSystem(this);
        Samples = new Sampler(this);
        Tweens = new TweenRunner(this);
        Audio = new SoundSystem(this);
        On(FramePhase.Cleanup, () => Preferences.SaveIfDue(Clock.RealTime));
        On(FramePhase.Cleanup, () => DebugPanel?.RemoveExpiredLines());
        Ui = new UiSystem(this);
        _ = new UiInputRouter(this);
        Animators = new AnimatorSystem(this);
    }

    /// <summary>Raised when the window gains or loses focus.</summary>
    public event Action? FocusChanged;

    /// <summary>Raised before shutdown, while everything still exists.</summary>
    public event Action? Quitting;

    /// <summary>Raised for the platform layer, which opens the browser.</summary>
    public event Action<Uri>? UrlRequested;

    public static Runtime Current => _current ?? throw new InvalidOperationException("No game is running.");

    public static bool IsRunning => _current is not null;

    /// <summary>Seed of every random generator: the same seed and input replay the same game.</summary>
    public Guid Seed { get; }

    public Clock Clock { get; }

    public SceneManager Scenes { get; }

    public CoroutineScheduler Coroutines { get; }

    public TaskPump Tasks { get; }

    public Sampler Samples { get; }

    public PhysicsWorld Physics { get; }

    public NavigationSystem Navigation { get; } = new();

    public AnimatorSystem Animators { get; }

    public CameraSystem Cameras { get; }

    public UiSystem Ui { get; }

    public TweenRunner Tweens { get; }

    public InputSystem Input { get; }

    public RenderScene Rendering { get; } = new();

    public SoundSystem Audio { get; }

    public Preferences Preferences { get; }

    /// <summary>Null unless the game runs with the developer tools.</summary>
    public DebugPanel? DebugPanel { get; internal set; }

    /// <summary>The user's language code, such as "ru"; set by the host at startup.</summary>
    public string SystemLanguage { get; set; } = "en";

    /// <summary>In megahertz, 0 if the system doesn't tell; set by the host at startup.</summary>
    public int ProcessorFrequency { get; set; }

    public bool HasFocus { get; private set; } = true;

    /// <summary>True once the game has requested to quit; the host then disposes it.</summary>
    public bool IsQuitRequested { get; private set; }

    /// <summary>The current or most recent frame phase.</summary>
    public FramePhase Phase { get; private set; } = FramePhase.Cleanup;

    /// <summary>Adds an action to a phase of every frame; actions run in the order they were added.</summary>
    public void On(FramePhase phase, Action action) => _phases[(int)phase].Add(action);

    /// <summary>Opens a web address in the browser. Anything else is refused: the system would also start files and programs.</summary>
    public void OpenUrl(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
        {
            UrlRequested?.Invoke(address);
        }
        else
        {
            Log.Error($"'{url}' is not a web address");
        }
    }

    public void Quit() => IsQuitRequested = true;

    public void ChangeFocus(bool hasFocus)
    {
        if (hasFocus == HasFocus)
        {
            return;
        }

        HasFocus = hasFocus;
        Raise(FocusChanged);
        if (!hasFocus)
        {
            Preferences.Save();
        }
    }

    /// <summary>Advances the game by one frame of the given real duration.</summary>
    public void Frame(float seconds)
    {
        Tasks.InstallOnCurrentThread();
        _time.BeginFrame(seconds);
        Clock.BeginFrame(seconds);
        Run(FramePhase.Input);
        RunSteps();
        for (var phase = FramePhase.PointerEvents; phase <= FramePhase.Cleanup; phase++)
        {
            Run(phase);
        }
    }

    public void Dispose()
    {
        if (_current != this)
        {
            return;
        }

        try
        {
            Raise(Quitting);
            Coroutines.StopAll();
            Tasks.Dispose();
            Scenes.Shutdown();
            Physics.Dispose();
        }
        finally
        {
            _current = null;
            Preferences.Save();
        }
    }

    private static void Raise(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                Log.Error($"{listener.Method.DeclaringType?.Name}.{listener.Method.Name}", error);
            }
        }
    }

    private void RunSteps()
    {
        while (Clock.TryBeginStep())
        {
            for (var phase = FramePhase.StepCallbacks; phase <= FramePhase.StepContacts; phase++)
            {
                Run(phase);
            }
        }
    }

    private void Run(FramePhase phase)
    {
        Phase = phase;
        var actions = _phases[(int)phase];
        for (var i = 0; i < actions.Count; i++)
        {
            try
            {
                actions[i]();
            }
            catch (Exception error)
            {
                Log.Error($"Frame {Clock.Frame}, {phase}", error);
            }
        }
    }
}
