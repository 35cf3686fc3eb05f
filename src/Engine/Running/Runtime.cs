using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Sequences;
using Skyline.Engine.Sound;
using Skyline.Engine.Storage;
using Skyline.Engine.Tasks;
using Skyline.Engine.Time;
using Skyline.Engine.Tweens;
using Skyline.Engine.Windows;

namespace Skyline.Engine.Running;

/// <summary>The headless game loop: owns the clocks, scenes, coroutines and engine systems. One per process at a time.</summary>
public sealed class Runtime : IDisposable
{
    private static Runtime? _current;

    private readonly List<Action>[] _phases = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Action>())];
    private readonly ITimeSource _time;
    private double _owedStepTime;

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
        Sequences = new SequenceRunner(this);
        Tasks = new TaskPump(this);
        Input = new InputSystem(this);
        Scenes = new SceneManager(this);
        Physics = new PhysicsWorld(this);
        Cameras = new CameraSystem(this);
        Samples = new Sampler(this);
        Tweens = new TweenRunner(this);
        Sound = new SoundSystem(this);
        On(FramePhase.Sweep, () => Preferences.SaveIfDue(Clock.RealTime));
        Windows = new WindowSystem(this);
        _ = new WindowControls(this);
        Animators = new AnimatorSystem(this);
    }

    /// <summary>Raised when the window gains or loses focus.</summary>
    public event Action? FocusChanged;

    /// <summary>Raised before shutdown, while everything still exists.</summary>
    public event Action? Quitting;

    public static Runtime Current => _current ?? throw new InvalidOperationException("No game is running.");

    public static bool IsRunning => _current is not null;

    /// <summary>Seed of every random generator: the same seed and input replay the same game.</summary>
    public Guid Seed { get; }

    public Clock Clock { get; }

    public SceneManager Scenes { get; }

    public SequenceRunner Sequences { get; }

    public TaskPump Tasks { get; }

    public Sampler Samples { get; }

    public PhysicsWorld Physics { get; }

    public AnimatorSystem Animators { get; }

    public CameraSystem Cameras { get; }

    public WindowSystem Windows { get; }

    public TweenRunner Tweens { get; }

    public InputSystem Input { get; }

    public DrawLists Drawing { get; } = new();

    public SoundSystem Sound { get; }

    public Preferences Preferences { get; }

    /// <summary>The user's language code, such as "ru"; set by the host at startup.</summary>
    public string SystemLanguage { get; set; } = "en";

    public bool HasFocus { get; private set; } = true;

    /// <summary>True once the game has requested to quit; the host then disposes it.</summary>
    public bool IsQuitAsked { get; private set; }

    /// <summary>The current or most recent frame phase.</summary>
    public FramePhase Phase { get; private set; } = FramePhase.Sweep;

    /// <summary>Adds an action to a phase of every frame; actions run in the order they were added.</summary>
    public void On(FramePhase phase, Action action) => _phases[(int)phase].Add(action);

    public void Quit() => IsQuitAsked = true;

    public void ChangeFocus(bool hasFocus)
    {
        if (hasFocus == HasFocus)
        {
            return;
        }

        HasFocus = hasFocus;
        Tell(FocusChanged);
        if (!hasFocus)
        {
            Preferences.Save();
        }
    }

    /// <summary>Advances the game by one frame of the given real duration.</summary>
    public void Frame(float seconds)
    {
        Tasks.TakeThread();
        _time.BeginFrame(seconds);
        Clock.BeginFrame(seconds);
        Run(FramePhase.Input);
        RunSteps();
        for (var phase = FramePhase.PointerEvents; phase <= FramePhase.Sweep; phase++)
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
            Tell(Quitting);
            Sequences.StopAll();
            Tasks.Dispose();
            Scenes.End();
            Physics.Dispose();
        }
        finally
        {
            _current = null;
            Preferences.Save();
        }
    }

    private static void Tell(Action? listeners)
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
        _owedStepTime += Clock.FrameTime;
        while (_owedStepTime + Clock.Tolerance >= Clock.StepTime && Clock.TimeScale > 0f)
        {
            _owedStepTime -= Clock.StepTime;
            Clock.BeginStep();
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
