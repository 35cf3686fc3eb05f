using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Something that a cutscene moves. Its moves have to be listed in the order in which they happen.</summary>
internal class Mover
{
    private const float TurnTime = 0.35f;

    private readonly TransformTrack _track;
    private ActivationTrack? _activation;

    public Mover(ShotList scene, SceneObject thing, Vector3 position, float heading)
    {
        Scene = scene;
        Object = thing;
        thing.SetParent(scene.Root);
        thing.LocalPosition = position;
        thing.LocalRotation = Maths.Euler(0f, heading, 0f);
        _track = scene.Add(new TransformTrack { Binding = thing, Keys = [new(0f, position, Maths.Up * heading)] });
    }

    public SceneObject Object { get; }

    /// <summary>Where its last listed move ends.</summary>
    public Vector3 Position => Last.Position;

    public float Heading => Last.Angles.Y;

    protected ShotList Scene { get; }

    private TransformKey Last => _track.Keys[^1];

    public void MoveTo(Vector3 position, float seconds, float at = 0f, Ease ease = Ease.InOutSine, float arc = 0f, Vector3? angles = null)
    {
        var start = MathF.Max(Scene.Start + at, Last.Time);
        _track.Keys.Add(Last with { Time = start, Arc = 0f });
        _track.Keys.Add(new TransformKey(start + seconds, position, angles ?? Last.Angles, ease) { Arc = arc });
    }

    public void Face(Vector3 point, float at = 0f, float seconds = TurnTime) => MoveTo(
        Position, seconds, at, angles: Maths.Up * (Heading + Maths.DeltaAngle(Heading, Maths.Heading(point - Position))));

    /// <summary>Keeps it out of the picture before a moment of the current shot, and after so many seconds.</summary>
    public void Show(float at = 0f, float seconds = float.PositiveInfinity) =>
        (_activation ??= Scene.Add(new ActivationTrack { Binding = Object })).Clips.Add(new ClipSpan(Scene.Start + at, seconds));
}
