using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Previews;

/// <summary>Shows a <see cref="PreviewScene"/> in an image, in real time. The scene only exists while the player is enabled.</summary>
public sealed class VideoPlayer : Component
{
    private const float SceneSpacing = 100f;
    private const int ScenePlaces = 16;
    private static readonly Vector3 FirstPlace = new(0f, 2400f, -300f);

    private PreviewScene? _scene;
    private Texture? _ownTexture;
    private Image? _still;
    private bool _autoPlays;
    private float _time;

    /// <summary>Raised at the end of each run.</summary>
    public event Action? LoopPointReached;

    public required Image Screen { get; init; }

    /// <summary>The template of a preview scene. Changing it stops the player.</summary>
    public ITemplate? Clip
    {
        get;
        set
        {
            Stop();
            field = value;
        }
    }

    public bool IsLooping { get; set; }

    /// <summary>Null renders into a texture of the scene's own.</summary>
    public Texture? TargetTexture { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Shows the clip's first frame.</summary>
    public void Prepare()
    {
        if (_scene is not null || Clip is null || !IsRunning)
        {
            return;
        }

        var template = Clip as ITemplate<PreviewScene> ?? throw new InvalidOperationException($"'{Clip.Name}' is no preview scene.");
        _scene = Runtime.Scenes.Instantiate(template, scene: Runtime.Scenes.Persistent, inject: false);

        // Each scene stands out of sight of the city and of other players' scenes.
        _scene.Object.Position = FirstPlace + Vector3.UnitX * (SceneSpacing * FindFreePlace());

        // One texture for all clips: a dropped one keeps its GPU memory until the next garbage collection.
        _scene.Camera.Target = TargetTexture ?? (_ownTexture = _scene.Camera.EnsureTexture(_ownTexture));
        Screen.Sprite = _scene.Camera.Picture;
    }

    public void Play()
    {
        Prepare();
        IsPlaying = _scene is not null;
    }

    /// <summary>Loops the clip whenever the player is enabled, and hides the still image that stood in for it.</summary>
    public void AutoPlay(Image? still)
    {
        IsLooping = true;
        _autoPlays = true;
        _still = still;
        Play();
        if (IsPlaying)
        {
            still?.Object.IsActive = false;
        }
    }

    public void Stop()
    {
        // Switched off first, so that its camera and its place are free at once.
        _scene?.Object.IsActive = false;
        _scene?.Object.Destroy();
        _scene = null;
        _time = 0f;
        IsPlaying = false;
        Screen.Sprite = null;
    }

    protected override void OnEnabled()
    {
        if (_autoPlays)
        {
            AutoPlay(_still);
        }
    }

    protected override void OnFrame()
    {
        if (!IsPlaying)
        {
            return;
        }

        _time += Runtime.Clock.UnscaledFrameTime;
        if (_time < _scene!.Length)
        {
            _scene.Advance(_time);
            return;
        }

        _time = 0f;
        IsPlaying = IsLooping;
        LoopPointReached?.Invoke();
    }

    protected override void OnDisabled() => Stop();

    private int FindFreePlace() => Enumerable.Range(0, ScenePlaces).First(index => !Runtime.Cameras.OffscreenCameras.Any(camera =>
        Vector3.Distance(camera.Position, FirstPlace + Vector3.UnitX * (SceneSpacing * index)) < SceneSpacing / 2f));
}
