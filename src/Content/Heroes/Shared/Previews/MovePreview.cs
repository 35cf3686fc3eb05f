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

/// <summary>A hero that performs a few moves in turn, on a sparring partner if they do something to others.</summary>
public sealed class MovePreview : PreviewScene
{
    private const float LeadIn = 0.3f;
    private const float Rest = 0.7f;
    private const float JuggledHeight = 0.5f;
    private const float JuggledSpeed = 6f;

    private float _time;
    private int _hitCount;
    private float _partnersHeight;

    public required Animator Hero { get; init; }

    public required IReadOnlyList<TriggerTiming> Moves { get; init; }

    public Animator? Partner { get; init; }

    /// <summary>What the moves do to the partner: a step with each hit, or spread over the moves if no clip has a hit.</summary>
    public required IReadOnlyList<AnimatorTriggerInfo> Reactions { get; init; }

    public override float Length => StartOf(Moves.Count) + Rest;

    public static Template<MovePreview> Create(
        string name, Func<Avatar> hero, Func<Avatar> partner, IReadOnlyList<TriggerTiming> moves,
        IReadOnlyList<AnimatorTriggerInfo> reactions) =>
        new(name, () => Build(hero(), reactions.Count > 0 ? partner() : null, moves, reactions));

    public override void Advance(float time)
    {
        if (time < _time)
        {
            _time = 0f;
            _hitCount = 0;
            _partnersHeight = 0f;
            Partner?.SetTrigger(Triggers.Interrupt);
        }

        var last = _time;
        _time = time;
        for (var i = 0; i < Moves.Count; i++)
        {
            if (StartOf(i) > last && StartOf(i) <= time)
            {
                Fire(Hero, new AnimatorTriggerInfo(Moves[i].Trigger, Moves[i].Variant));
                if (!Moves.Any(static move => move.HitTime < move.Length))
                {
                    React(i * Reactions.Count / Moves.Count);
                }
            }
        }

        if (Partner is not null)
        {
            var body = Partner.Object;
            var height = body.LocalPosition.Y;
            var step = JuggledSpeed * (time - last);
            body.LocalPosition = body.LocalPosition.WithY(height + Math.Clamp(_partnersHeight - height, -step, step));
        }
    }

    protected override void OnCreated()
    {
        StandBase.SetLayer(Object, Runtime.Physics.Layers[Camera.Layer]);
        Hero.EventRaised += clipEvent =>
        {
            if (IsHit(clipEvent.Name))
            {
                React(Math.Min(_hitCount++, Reactions.Count - 1));
            }
        };
    }

    private static SceneObject Build(
        Avatar hero, Avatar? partner, IReadOnlyList<TriggerTiming> moves, IReadOnlyList<AnimatorTriggerInfo> reactions)
    {
        var tree = new SceneObject("Preview");
        var size = MathF.Max(hero.Model.Skeleton.Proportions.Height / 1.8f, 1f);
        var reach = partner is null ? 0f : 0.65f * size;
        StandTemplates.AddDisc(tree, 2.2f * size, 0f, new Material("Floor", ShaderKind.Glow).With("Tint", Palette.Dusk));
        var animator = AddFigure(tree, hero, reach, degrees: partner is null ? -50f : -90f);
        var camera = new SceneObject("Camera", tree) { LocalPosition = new Vector3(0f, 1.6f, 5.2f) * size };
        camera.LocalRotation = Maths.Euler(6f, 180f, 0f);
        tree.Add(new MovePreview
        {
            Hero = animator,
            Moves = moves,
            Partner = partner is null ? null : AddFigure(tree, partner, -reach, degrees: 90f),
            Reactions = reactions,
            Camera = camera.Add(new OffscreenCamera { Layer = WorldLayers.Player, RelativeSize = new Vector2(0.64f, 0.36f) }),
        });
        return tree;
    }

    private static bool IsHit(string name) =>
        name is AnimatorEventsConfig.CHECK_FOR_HIT or AnimatorEventsConfig.CHECK_FOR_HIT_START or AnimatorEventsConfig.SHOOT;

    private static void Fire(Animator animator, AnimatorTriggerInfo trigger)
    {
        animator.SetInt(trigger.ParameterName + "Id", trigger.ParameterValue);
        animator.SetTrigger(trigger.ParameterName);
    }

    /// <summary>A bare model: without a unit's animator, the clips' events neither sound nor shake the camera.</summary>
    private static Animator AddFigure(SceneObject tree, Avatar avatar, float x, float degrees)
    {
        var body = new SceneObject(avatar.Name, tree) { LocalPosition = Vector3.UnitX * x, LocalRotation = Maths.Euler(0f, degrees, 0f) };
        var animator = avatar.Model.AttachTo(body, avatar.Animations);
        animator.IsUnscaled = true;
        animator.Culling = AnimatorCulling.Never;
        return animator;
    }

    private void React(int index)
    {
        if (Partner is not null)
        {
            var reaction = Reactions[index];
            _partnersHeight = reaction == Triggers.KnockDownUp[1] || reaction == Triggers.Tossed[0] ? JuggledHeight : 0f;
            Fire(Partner, reaction);
        }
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
