using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Shoots a strand at an enemy, then hands both to a strike on a tap, or to a throw or a yank on a hold.</summary>
public sealed class WebSkillLauncher(IUnit unit, WebSkillLauncherModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractWebSkill<WebSkillLauncherModel>(unit, data, configProvider)
{
    /// <summary>Seconds to wait for "spawnWeb" after the animation, which may have been replaced before its event.</summary>
    private const float WebSpawnTimeout = 0.5f;

    private ButtonState _buttonState;
    private bool _webSpawned;
    private bool _isSecondStrikeVariant = DrawStrikeVariant();

    private WebStrikeSkillModel[] WebStrikeSkills => _isSecondStrikeVariant ? Data.WebStrikeSkillModelsVariant2 : Data.WebStrikeSkillModels;

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        IsReady(family, buttonState) && TrySelectEnemy()
        && (FindAvailable([Data.WebAirYankSkillModel], buttonState) ?? FindAvailable(Data.WebStrikeSkillModels, buttonState)
            ?? FindHoldSkill(buttonState)) is not null;

    /// <summary>The first tap, hold or release counts.</summary>
    public override bool TryContinue(ButtonState buttonState)
    {
        if (buttonState == ButtonState.Press || _buttonState != ButtonState.None)
        {
            return false;
        }

        _buttonState = buttonState;
        return true;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedEnemy);
        RegisterAnimatorEvents();
        if (Unit.CombatManager.ActiveSkills.Get(Data.WebAirYankSkillModel).Status == SkillStatus.Running)
        {
            Interrupt();
        }
        else if (FindAvailable([Data.WebAirYankSkillModel], buttonState) is { } airYank)
        {
            airYank.Use(SelectedEnemy!, null);
            Interrupt();
        }
        else
        {
            StartSkillSequence();
        }
    }

    protected override IEnumerator SkillSequence()
    {
        TurnToEnemy();
        yield return StartTrigger(Data.WebShootTrigger);
        for (var waited = 0f; !_webSpawned && waited < WebSpawnTimeout; waited += Runtime.Current.Clock.FrameTime)
        {
            yield return null;
        }

        var canStrike = FindAvailable(WebStrikeSkills, ButtonState.Press) is not null;
        var canHold = FindHoldSkill(ButtonState.Hold) is not null;
        if (canStrike && canHold)
        {
            // The second window takes the same input as the first, so they are one wait.
            var timeout = 2f * Data.WaitForContinueDuration;
            for (var waited = 0f; _buttonState == ButtonState.None && waited < timeout; waited += Runtime.Current.Clock.FrameTime)
            {
                yield return null;
            }
        }
        else if (!canStrike && !canHold)
        {
            Unit.Animator.InterruptToIdle();
        }

        StartSubSkill(isStrike: canStrike && (!canHold || _buttonState is ButtonState.Tap or ButtonState.Release));
        SkillComplete();
    }

    protected override void OnSkillComplete() => SkillEnded();

    protected override void OnInterrupt() => SkillEnded();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.WEB_SPAWN)
        {
            _webSpawned = true;
            RemoveWebRope();
            Web = webSpawner.ShootAt(Unit, SelectedEnemy);
            Web?.OnSpawnComplete += () => GlobalAudioPlayer.PlaySFX(Data.WebImpactDamage.Effects.Sound);
        }
    }

    private static bool DrawStrikeVariant() => RandomServiceProvider.GetDefault().Range(0f, 1f) >= 0.5f;

    private void StartSubSkill(bool isStrike)
    {
        if ((isStrike ? FindAvailable(WebStrikeSkills, ButtonState.None) : FindHoldSkill(ButtonState.None)) is not { } skill)
        {
            return;
        }

        _isSecondStrikeVariant = isStrike ? DrawStrikeVariant() : _isSecondStrikeVariant;
        skill.Use(SelectedEnemy!, Web);
        Web = null;
    }

    private IWebSkill? FindHoldSkill(ButtonState buttonState) =>
        FindAvailable(Data.WebThrowSkillModels, buttonState) ?? FindAvailable(Data.WebYankSkillModels, buttonState);

    /// <summary>The first of the skills that can act on the selected enemy.</summary>
    private IWebSkill? FindAvailable(ReadOnlySpan<ActiveSkillModel> models, ButtonState buttonState)
    {
        foreach (var model in models)
        {
            var skill = Unit.CombatManager.ActiveSkills.Get(model);
            if (SelectedEnemy is { } enemy && skill is IWebSkill webSkill && !skill.IsUsed)
            {
                webSkill.SetTarget(enemy);
                if (skill.IsAvailable(model.SkillFamily, buttonState))
                {
                    return webSkill;
                }
            }
        }

        return null;
    }

    private void SkillEnded()
    {
        UnregisterAnimatorEvents();
        RemoveWebRope();
        SelectedEnemy = null;
        _buttonState = ButtonState.None;
        _webSpawned = false;
    }
}
