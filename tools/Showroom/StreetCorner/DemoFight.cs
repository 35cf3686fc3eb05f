/*
 * Runs an endless sparring loop between two animators. A timer starts the hero's attacks, but the
 * hit itself waits for an event from the hero's animation, so the opponent's reaction and the
 * effects match the moment of the blow. The effects are children of this component's object, which
 * is moved to the opponent's head before they play.
 */
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>Makes a hero attack an opponent in a loop, with hit effects.</summary>
internal sealed class DemoFight(Animator hero, Animator opponent) : Component
{
    private const float Pause = 1.15f;
    private const int AttackCount = 5;

    /// <summary>
    /// One unmoving particle that swells to full size in the first third of its life and then fades
    /// out.
    /// </summary>
    private static readonly ParticleSettings Flash = new()
    {
        Shape = EffectShape.Burst, Burst = 1, Lifetime = (0.16f, 0.16f), Speed = (0f, 0f), Size = (0.85f, 0.85f), Spin = 200f,
        SizeCurve = Curve.Linear((0f, 0.35f), (0.35f, 1f), (1f, 0.9f)),
        Colors = new Gradient((0f, Color.Hex(0xFFFBE6)), (0.6f, Color.Hex(0xFFD23A)), (1f, Color.Hex(0xFF7A3C, 0f))),
    };

    private static readonly ParticleSettings Sparks = new()
    {
        Shape = EffectShape.Streak, Burst = 16, Lifetime = (0.18f, 0.4f), Speed = (4f, 11f), Size = (0.07f, 0.13f), Stretch = 0.05f,
        Drag = 4f, Gravity = 6f,
        Colors = new Gradient((0f, Color.Hex(0xFFF6C8)), (0.5f, Color.Hex(0xFFC02E)), (1f, Color.Hex(0xFF5A2A, 0f))),
    };

    private static readonly ParticleSettings Ring = new()
    {
        Shape = EffectShape.Ring, Burst = 1, Lifetime = (0.24f, 0.24f), Speed = (0f, 0f), Size = (1.7f, 1.7f),
        SizeCurve = Curve.Smooth((0f, 0.2f), (1f, 1f)), Colors = new Gradient((0f, Color.White), (1f, Color.White.WithAlpha(0f))),
    };

    private readonly List<ParticleEffect> _effects = [];
    /// <summary>
    /// The first attack comes after 0.4 seconds, later ones after Pause.
    /// </summary>
    private float _wait = 0.4f;
    private int _attackIndex;

    protected override void OnCreated()
    {
        foreach (var plan in new[] { Flash, Sparks, Ring })
        {
            // Not playing on enable keeps the effects silent until Hit plays them.
            var effect = new SceneObject("Hit").Add(new ParticleEffect(plan) { PlaysOnEnable = false });
            _effects.Add(effect);
            Runtime.Scenes.Add(effect.Object, Object);
        }

        foreach (var hand in new[] { HumanBone.LeftHand, HumanBone.RightHand })
        {
            var trail = new Trail
            {
                Lifetime = 0.11f, Spacing = 0.04f, Width = 0.2f, Glow = 0.5f,
                WidthCurve = Curve.Linear((0f, 1f), (1f, 0f)),
                Colors = new Gradient((0f, Color.Hex(0xFFE9A8, 0.85f)), (1f, Color.Hex(0xFFB23A, 0f))),
            };
            // Hung on the hand bone, so the trail follows the swing without any code per frame.
            Runtime.Scenes.Add(new SceneObject("Swish").Add(trail).Object, hero.GetBone(hand));
        }
    }

    /// <summary>
    /// Subscribing and unsubscribing must stay paired: a missed removal would make one blow count
    /// twice after enabling again.
    /// </summary>
    protected override void OnEnabled() => hero.EventRaised += Hit;

    protected override void OnDisabled() => hero.EventRaised -= Hit;

    protected override void OnFrame()
    {
        _wait -= Runtime.Clock.FrameTime;
        if (_wait > 0f)
        {
            return;
        }

        _wait = Pause;
        // The number is set before the trigger, so the attack starts with the right one; it cycles
        // from 0 to 4.
        hero.SetInt("AttackId", _attackIndex++ % AttackCount);
        hero.SetTrigger("Attack");
    }

    private void Hit(ClipEvent told)
    {
        // Other animation events arrive here as well and must not count as blows.
        if (told.Name != "check4Hit")
        {
            return;
        }

        opponent.SetTrigger("Hit");
        // Subtracting a negative step moves the point 0.2 forward, in front of the opponent's
        // face.
        Object.Position = opponent.GetBone(HumanBone.Head).Position - opponent.Object.Forward * -0.2f;
        _effects.ForEach(static e => e.Play());
    }
}
