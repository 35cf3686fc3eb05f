/*
 * Turns clip events into actions. While enabled it listens to its Animator, and Answer matches
 * each event's name and argument type with a method here or in the base class; what matches
 * nothing goes on to listeners through AnimatorEvent. Strands without a lifetime wait in
 * _spawnedWebs from WebShoot until WebHide or WebHideAll takes them out. SetTrigger also applies a
 * threat that sits at the very start of a clip.
 */
using Skyline.Combat.Projectiles;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Webs;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Haptics;

namespace Skyline.Presentation.Animation;

/// <summary>An animator whose clip events can also play sounds, shake the camera, shoot strands and set attributes.</summary>
public sealed class UnitAnimator : AbstractUnitAnimator
{
    /// <summary>
    /// Strands that only a hide event ends, oldest first; those with a lifetime never enter it.
    /// </summary>
    private readonly Queue<IWebRenderer> _spawnedWebs = [];

    public void Check4Hit() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT);

    public void Check4HitStart() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_START);

    /// <summary>
    /// Another name for Check4HitEnd, so both raise the same event.
    /// </summary>
    public void Check4HitStop() => Check4HitEnd();

    public void Check4HitEnd() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_END);

    /// <summary>
    /// Without a unit nothing happens, as in RemoveUnitAttribute.
    /// </summary>
    public void ApplyUnitAttribute(string name) => Unit?.State.Attributes.TryApply(new UnitAttribute(name));

    public void RemoveUnitAttribute(string name) => Unit?.State.Attributes.TryRemove(new UnitAttribute(name));

    /// <summary>
    /// Plays one unit of length above the object's position rather than at it.
    /// </summary>
    public void PlaySFX(string name) => GlobalAudioPlayer.PlaySFXAtPosition(name, Object.Position + Maths.Up);

    /// <summary>Ignored once the skill is over, because its clip may play on.</summary>
    public void SetAttackThreat(float amount)
    {
        if (Unit is { CombatManager.ActiveSkills.HasRunningSkill: true } unit)
        {
            unit.State.SetThreat(amount);
        }
    }

    /// <summary>Nobody announces a counterattack, so its sign doesn't wait for the next frame's events.</summary>
    public override float SetTrigger(string triggerName, int index)
    {
        var duration = base.SetTrigger(triggerName, index);
        // Looked up after the base call, which alone decides the returned duration. A trigger
        // without an action skips the search.
        if (Animator?.Find(triggerName) is { } action)
        {
            foreach (var e in action.Motion.Clips[0].Events)
            {
                // Only an event at exactly 0 with a float argument counts; a later one is left to
                // Answer. SetAttackThreat still checks for a running skill, so a trigger outside a
                // skill sets no threat.
                if (e is { Time: 0f, Name: nameof(SetAttackThreat), Argument: float amount })
                {
                    SetAttackThreat(amount);
                }
            }
        }

        return duration;
    }

    public void ShowDefendEffect() => ShowEffect(SpawnerConstants.DefendEffect, BodyPosition);

    public void PlayGameEffect(GameEffectPreset preset)
    {
        if (preset.Zoom)
        {
            Zoom(preset.ZoomConfig);
        }

        if (preset.SlowMotion)
        {
            SlowMotion(preset.SlowMotionConfig);
        }

        if (preset.Shake)
        {
            CamShake(preset.ShakeIntence);
        }

        // Depends on the player-wide setting alone, as the preset has no switch for it; the
        // strength is full.
        if (GameFeaturesConfiguration.IsVibrationEnabled)
        {
            HapticPlayback.Play(preset.HapticEffectPreset, 1f);
        }
    }

    public void WebShoot(WebSpawnConfig config)
    {
        // Checked before spawning, so a missing bone leaves no strand behind that nobody would
        // hide.
        if (GetBone(config.From) is not { } from)
        {
            return;
        }

        var web = WebSpawner.Spawn();
        if (config.Lifetime > 0f)
        {
            // The lambda keeps this very strand, and as it isn't queued, WebHide can't despawn it
            // a second time.
            CoroutineExtention.WaitAndStartInContainer(config.Lifetime, () => Hide(web));
        }
        else
        {
            _spawnedWebs.Enqueue(web);
        }

        // A relative target is in the unit's own space and turns with it; otherwise it is a world
        // position already.
        var to = config.IsRelative ? Object.ToWorld(config.To) : config.To;

        // From within his own body: his hand may be in that of somebody who stands right before him, where a ray would miss it.
        var start = Object.Position.WithY(to.Y);
        // The start has the target's height, so the ray runs level: from (0, 0, 0) to (3, 2, 4) it
        // starts at (0, 2, 0), goes along (3, 0, 4) and is 5 long.
        var way = to - start;
        // With nothing in the way the strand reaches its full target. Otherwise it ends at what
        // was hit: a unit's chest if it has one, or else the point of impact.
        if (!Runtime.Physics.Raycast(start, way, way.Length(), config.StopLayers, out var hit, withTriggers: false))
        {
            web.Shoot(from, to);
        }
        else if (hit.Object.Get<IUnit>()?.Animator.GetBone(HumanBone.Chest) is { } chest)
        {
            // Passes the bone itself, not its position at this moment.
            web.Shoot(from, chest);
        }
        else
        {
            web.Shoot(from, hit.Point);
        }
    }

    public void WebHide()
    {
        // Takes out the strand that was shot first; an empty queue is no error, so a surplus hide
        // event does no harm.
        if (_spawnedWebs.TryDequeue(out var web))
        {
            Hide(web);
        }
    }

    public void WebHideAll()
    {
        while (_spawnedWebs.Count > 0)
        {
            WebHide();
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (Animator is { } animator)
        {
            // Paired with the removal in OnDisabled; without that, enabling again would answer
            // every event twice.
            animator.EventRaised += Answer;
        }
    }

    protected override void OnDisabled()
    {
        if (Animator is { } animator)
        {
            animator.EventRaised -= Answer;
        }

        base.OnDisabled();
    }

    private static void Hide(IWebRenderer web) => web.Despawn(detachStart: true, detachFinish: false);

    /// <summary>Some animation events are commands to the animator; the rest go to listeners.</summary>
    private void Answer(ClipEvent e)
    {
        // Both the name and the argument's type have to fit. PlaySFX with a number instead of a
        // string, for example, falls through to default and reaches listeners as a plain event.
        switch (e.Name, e.Argument)
        {
            case (nameof(PlaySFX), string name):
                PlaySFX(name);
                break;
            case (nameof(ApplyUnitAttribute), string name):
                ApplyUnitAttribute(name);
                break;
            case (nameof(RemoveUnitAttribute), string name):
                RemoveUnitAttribute(name);
                break;
            case (nameof(PlayGameEffect), GameEffectPreset preset):
                PlayGameEffect(preset);
                break;
            case (nameof(WebShoot), WebSpawnConfig config):
                WebShoot(config);
                break;
            // The argument doesn't matter for commands that take none.
            case (nameof(WebHide), _):
                WebHide();
                break;
            case (nameof(WebHideAll), _):
                WebHideAll();
                break;
            case (nameof(ShowDustEffectLand), _):
                ShowDustEffectLand();
                break;
            case (nameof(ShowEffect), string effect):
                // A little above the ground, or flat particles would z-fight with it.
                ShowEffect(effect, FootPosition + Maths.Up * 0.04f);
                break;
            case (nameof(SetAttackThreat), float amount):
                SetAttackThreat(amount);
                break;
            case (nameof(CreateAndPlayEffect), EffectPreset preset):
                CreateAndPlayEffect(preset);
                break;
            case (nameof(ShowDefendEffect), _):
                ShowDefendEffect();
                break;
            default:
                AnimatorEvent(e.Name);
                break;
        }
    }
}
