using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Ui.Heroes;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Previews;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Stands;
using Skyline.Units;

namespace Skyline.Content.Heroes.Shared.Previews;

/// <summary>A hero that performs a few moves in turn, on a sparring partner if they are attacks.</summary>
public sealed class MovePreview : PreviewScene
{
    private const float LeadIn = 0.3f;
    private const float Rest = 0.7f;

    private float _time;

    public required Animator Hero { get; init; }

    public required IReadOnlyList<TriggerTiming> Moves { get; init; }

    public override float Length => StartOf(Moves.Count) + Rest;

    public static Template<MovePreview> Create(string name, Func<Avatar> hero, Func<Avatar> partner, IReadOnlyList<TriggerTiming> moves) =>
        new(name, () => Build(hero(), moves.Any(static move => move.HitTime < move.Length) ? partner() : null, moves));

    public override void Advance(float time)
    {
        var last = time < _time ? 0f : _time;
        _time = time;
        for (var i = 0; i < Moves.Count; i++)
        {
            if (StartOf(i) > last && StartOf(i) <= time)
            {
                Hero.SetInt(Moves[i].Trigger + "Id", Moves[i].Variant);
                Hero.SetTrigger(Moves[i].Trigger);
            }
        }
    }

    protected override void OnCreated() => StandBase.SetLayer(Object, Runtime.Physics.Layers[Camera.Layer]);

    private static SceneObject Build(Avatar hero, Avatar? partner, IReadOnlyList<TriggerTiming> moves)
    {
        var tree = new SceneObject("Preview");
        var size = MathF.Max(hero.Model.Skeleton.Proportions.Height / 1.8f, 1f);
        var reach = partner is null ? 0f : 0.65f * size;
        StandTemplates.AddDisc(tree, 2.2f * size, 0f, new Material("Floor", ShaderKind.Glow).With("Tint", Palette.Dusk));
        var animator = AddFigure(tree, hero, reach, degrees: partner is null ? -50f : -90f);
        if (partner is not null)
        {
            var target = AddFigure(tree, partner, -reach, degrees: 90f);
            animator.EventRaised += clipEvent =>
            {
                if (IsHit(clipEvent.Name))
                {
                    target.SetTrigger(Triggers.Hit);
                }
            };
        }

        var camera = new SceneObject("Camera", tree) { LocalPosition = new Vector3(0f, 1.6f, 5.2f) * size };
        camera.LocalRotation = Maths.Euler(6f, 180f, 0f);
        tree.Add(new MovePreview
        {
            Hero = animator,
            Moves = moves,
            Camera = camera.Add(new OffscreenCamera { Layer = WorldLayers.Player, RelativeSize = new Vector2(0.64f, 0.36f) }),
        });
        return tree;
    }

    private static bool IsHit(string name) =>
        name is AnimatorEventsConfig.CHECK_FOR_HIT or AnimatorEventsConfig.CHECK_FOR_HIT_START or AnimatorEventsConfig.SHOOT;

    /// <summary>A bare model: without a unit's animator, the clips' events neither sound nor shake the camera.</summary>
    private static Animator AddFigure(SceneObject tree, Avatar avatar, float x, float degrees)
    {
        var body = new SceneObject(avatar.Name, tree) { LocalPosition = Vector3.UnitX * x, LocalRotation = Maths.Euler(0f, degrees, 0f) };
        var animator = avatar.Model.AttachTo(body, avatar.Animations);
        (animator.IsUnscaled, animator.Culling) = (true, AnimatorCulling.Never);
        return animator;
    }

    private float StartOf(int move)
    {
        var start = LeadIn;
        for (var i = 0; i < move; i++)
        {
            start += Moves[i].Length;
        }

        return start;
    }
}
