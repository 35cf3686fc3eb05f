using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Localization;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Cutscenes.Rebinders;
using Skyline.Missions.Phases;
using Skyline.Presentation.Cameras;
using Skyline.Services.Audio;
using Skyline.Ui.Cutscenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>
/// Builds one cutscene shot by shot. Whatever follows a shot happens in it, "at" seconds after its start. Positions are metres from the
/// cutscene's place (x east, z north), and headings degrees clockwise from north.
/// </summary>
internal sealed partial class ShotList
{
    /// <summary>The share of the way to its target by which a camera creeps in during a shot that names no move.</summary>
    private const float PushIn = 0.07f;

    private const float FadeTime = 0.6f;

    /// <summary>Seconds for which the last picture of a closing cutscene stays at most, if no results come to hide it.</summary>
    private const float LongestLastPicture = 6f;

    private readonly CutsceneCatalogue _catalogue;
    private readonly string _id;
    private readonly bool _isPortable;
    private readonly TimelineDirector _director;
    private readonly CutsceneCaptions _captions;
    private readonly CutsceneStage _stage;
    private readonly CameraTrack _camera = new();
    private readonly SignalTrack _signals = new();
    private readonly List<ICutsceneRebinder> _rebinders = [];
    private readonly List<Actor> _actors = [];

    public ShotList(CutsceneCatalogue catalogue, string id, SpawnPointId? place)
    {
        _catalogue = catalogue;
        _id = id;
        _isPortable = place is null;
        Root = new SceneObject(id) { IsActive = false };
        _stage = Root.Add(new CutsceneStage(place));
        Root.Add(new PassersBy());
        _director = Root.Add<TimelineDirector>();
        _captions = Root.Add<CutsceneCaptions>();
        Root.Add<CutsceneCameraActivationHandler>();
        Cue(0f, _captions.Open);
        _director.Stopped += _captions.Close;
    }

    public SceneObject Root { get; }

    public CutsceneProps Props => _catalogue.Props;

    /// <summary>When the current shot starts.</summary>
    public float Start { get; private set; }

    /// <summary>When the current shot ends.</summary>
    public float End => _director.Duration;

    /// <summary>Moves the origin away from the place and turns the axes.</summary>
    public void SetOrigin(Vector3 offset, float heading)
    {
        _stage.Offset = offset;
        _stage.Heading = heading;
    }

    /// <summary>Cuts to a view, from which the camera moves to another or creeps in.</summary>
    public void Shot(float seconds, CameraView view, CameraView? to = null, VirtualCamera? aim = null)
    {
        Start = End;
        _director.Duration = End + seconds;
        var end = to ?? view with { Position = Vector3.Lerp(view.Position, view.Target, PushIn) };
        _camera.Shots.Add(new CameraShot(new ClipSpan(Start, seconds), view, end)
        {
            Ease = to is null ? Ease.Linear : Ease.InOutSine,
            AimsLike = aim,
        });
        Cue(0f, () =>
        {
            _captions.Say(null, null);
            _captions.ShowTitle(null);
        });
    }

    /// <summary>A subtitle that stays until the next one or the next cut.</summary>
    public void Say(Role speaker, string line, float at = 0f)
    {
        var (name, text) = (_catalogue.Phrase(speaker.Name), Line(line));
        Cue(at, () => _captions.Say(name, text));
        Sound(speaker.Voice, at);
    }

    public void Title(string line, float at = 0f, SoundDefinition? sound = null)
    {
        var text = Line(line);
        Cue(at, () => _captions.ShowTitle(text));
        Sound(sound ?? CutsceneSounds.Sting, at);
    }

    public void Sound(SoundDefinition sound, float at = 0f) => Cue(at, () => GlobalAudioPlayer.PlaySFX(sound.Key));

    public void Effect(ParticleSettings[] particles, Vector3 position, float at = 0f, float scale = 1f)
    {
        // A little above the ground, or flat particles would z-fight with it.
        var effect = new SceneObject("Effect", Root)
        {
            LocalPosition = position + Maths.Up * 0.04f, LocalScale = new Vector3(scale), IsActive = false,
        };
        Array.ForEach(particles, settings => effect.Add(new ParticleEffect(settings)));
        Cue(at, () => effect.IsActive = true);
    }

    /// <summary>Changes the city's light from the current shot on. It stays when the cutscene is over.</summary>
    public void Light(Palette palette, float at = 0f, float seconds = 0f) =>
        Cue(at, () => VisualSetter.Instance!.SetPalette(palette, seconds));

    /// <summary>Slows the timeline down between two moments of the shot; once in a cutscene.</summary>
    public void SlowMotion(float from, float to, float speed)
    {
        var timeScale = Root.Add<TimelineTimeScale>();
        var curve = Curve.Linear((Start + from, 1f), (Start + from + 0.05f, speed), (Start + to - 0.05f, speed), (Start + to, 1f));
        Add(new CurveTrack(curve, value => timeScale.TimeScale = value));
    }

    /// <summary>Ends the current shot in the dark, so that the extras don't vanish in view. The mission has to lift the fade.</summary>
    public void FadeOut() => Cue(End - Start - FadeTime, _captions.FadeOut);

    /// <param name="ending">Its length, if its last picture has to stay until the mission's results open.</param>
    public SceneObject Finish(float? ending)
    {
        if (ending is { } seconds)
        {
            if (MathF.Abs(End - seconds) > 0.01f)
            {
                throw new InvalidOperationException($"The cutscene {_id} lasts {End} s, but says that the mission ends after {seconds} s.");
            }

            Add(new LastPictureTrack(seconds));
            _director.Duration += LongestLastPicture;
        }

        _actors.ForEach(static actor => actor.Finish());
        var camera = CreateCamera("Camera");
        _camera.Binding = camera.Object;
        Add(_camera);
        Add(_signals);

        // A portable cutscene is played without a camera reset, so its own rebinder has to switch back.
        _rebinders.Add(_isPortable
            ? new CameraRebinder { CameraTransform = camera.Object }
            : new ResetCutsceneCamera { TargetVirtualCamera = camera });
        Root.Add(new Cutscene { Director = _director, Rebinders = _rebinders });
        return Root;
    }

    internal T Add<T>(T track) where T : Track
    {
        _director.Tracks.Add(track);
        return track;
    }

    internal void Add(ICutsceneRebinder rebinder) => _rebinders.Add(rebinder);

    /// <summary>A camera that only holds values; the game's cutscene camera does the filming.</summary>
    internal FramingCamera CreateCamera(string name) => new SceneObject(name, Root).Add(new FramingCamera { IsEnabled = false });

    private void Cue(float at, Action act) => _signals.Markers.Add((Start + at, act));

    private LocalizedFrase Line(string line) => _catalogue.Phrase($"cutscene.{_id}.{line}");
}
