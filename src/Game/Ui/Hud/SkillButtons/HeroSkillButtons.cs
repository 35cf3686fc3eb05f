using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Usage;
using Skyline.Units;
using Skyline.Units.Events;

namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>Builds one button for each skill family of a hero and keeps it in step with the hero until disposed.</summary>
internal sealed class HeroSkillButtons : IDisposable
{
    private readonly Dictionary<string, SkillChargeDisplay> _buttons = [];
    private readonly IReactiveCollection<SkillInputViewModel> _models;
    private readonly SkillsResources _resources;
    private readonly IUnit _hero;
    private readonly IActiveSkillsManager _activeSkills;
    private readonly IInputManager _inputManager;
    private readonly IAttackPowerConfiguration _attackPower;
    private readonly IDisposable _attackPowerListener;

    public HeroSkillButtons(
        IReactiveCollection<SkillInputViewModel> models, IUnit hero, SkillsResources resources, IInputManager inputManager,
        IAttackPowerConfiguration attackPower)
    {
        _hero = hero;
        _activeSkills = hero.CombatManager.ActiveSkills;
        _inputManager = inputManager;
        _attackPower = attackPower;
        _models = models;
        _resources = resources;
        var passiveSkills = hero.CombatManager.PassiveSkills.Skills.OfType<IChargesPassiveSkill>();
        foreach (var skill in _activeSkills.AllSkills.Concat<IHasChargesSkill>(passiveSkills))
        {
            AddMissingButton(skill);
        }

        hero.Events.Subscribe<ActiveSkillLaunchResponseSignal>(HandleActiveSkillLaunchResponse);
        hero.Events.Subscribe<PassiveSkillLaunchResponseSignal>(HandlePassiveSkillLaunchResponse);
        _attackPowerListener = hero.State.AttackPower.Subscribe(AttackPowerChanged);
        _activeSkills.OnAddSkill += OnAddSkill;
        _activeSkills.OnRemoveSkill += OnRemoveSkill;
        inputManager.States.OnSetState += OnInputState;
    }

    public void Dispose()
    {
        _hero.Events.Unsubscribe<ActiveSkillLaunchResponseSignal>(HandleActiveSkillLaunchResponse);
        _hero.Events.Unsubscribe<PassiveSkillLaunchResponseSignal>(HandlePassiveSkillLaunchResponse);
        _attackPowerListener.Dispose();
        _activeSkills.OnAddSkill -= OnAddSkill;
        _activeSkills.OnRemoveSkill -= OnRemoveSkill;
        _inputManager.States.OnSetState -= OnInputState;
        foreach (var button in _buttons.Values)
        {
            button.Stop();
        }
    }

    private static SkillCooldownType GetCooldownType(IHasChargesSkill skill) => skill switch
    {
        { Family: SkillFamilies.Ultimate } => SkillCooldownType.Ultimate,
        IChargesPassiveSkill { IsEnabled: true } => SkillCooldownType.PassiveCooldown,
        { TreatChargesAsCooldown: true } => SkillCooldownType.Cooldown,
        { ChargeCooldown: not 0f } => SkillCooldownType.Charges,
        _ => SkillCooldownType.None,
    };

    private static float GetWait(IHasChargesSkill skill) => MathF.Max(1f - skill.GetCurrentCharges(), 0f) * skill.ChargeCooldown;

    private static void ShowReadiness(SkillChargeDisplay button, IHasChargesSkill skill)
    {
        if (skill.ChargeCooldown > 0f)
        {
            button.StartActiveSkillCharging(skill.GetCurrentCharges, skill.MaxCharges, skill.ChargeCooldown, skill.TreatChargesAsCooldown);
        }
        else
        {
            button.Stop();
            button.ShowIdle(isActive: true);
        }
    }

    private void AddMissingButton(IHasChargesSkill skill)
    {
        if (_buttons.ContainsKey(skill.Family) || _resources.GetResource(skill.Family) is not { } resource)
        {
            return;
        }

        skill = FindShownSkill(skill.Family) ?? skill;
        var model = new SkillInputViewModel();
        model.CooldownType.Value = GetCooldownType(skill);
        model.Action.Value = skill.Family;
        model.CaptionKey.Value = resource.CaptionKey ?? $"action.{skill.Family}";
        model.Icon.Value = resource.Icon;
        model.IsVisible.Value = skill is IChargesPassiveSkill || skill.IsEnabled;
        model.IsActive.Value =
            skill.Family != SkillFamilies.Ultimate || _hero.State.AttackPower.Value >= _attackPower.AttackPowerForUltimate;
        model.Press.AddListener(_inputManager.Press);
        model.Release.AddListener(_inputManager.Release);
        _models.Add(model);

        var button = _buttons[skill.Family] = new SkillChargeDisplay(model);
        if (skill is IChargesPassiveSkill passive)
        {
            button.StartPassiveSkillCharging(passive.GetCurrentCharges, passive.GetCurrentCooldown, skill.ChargeCooldown, skill.IsEnabled);
        }
        else if (skill.Family != SkillFamilies.Ultimate)
        {
            ShowReadiness(button, skill);
        }
    }

    private void HandleActiveSkillLaunchResponse(ActiveSkillLaunchResponseSignal signal)
    {
        if (!_buttons.TryGetValue(signal.SkillFamily, out var button))
        {
            return;
        }

        switch (signal.Response)
        {
            case SkillResponseType.Available:
                button.Stop();
                button.ShowIdle(isActive: true);
                break;
            case var _ when signal.SkillFamily != SkillFamilies.Ultimate && FindShownSkill(signal.SkillFamily) is { } skill:
                ShowReadiness(button, skill);
                break;
            case SkillResponseType.ErrorUsage:
                button.ShowIdle(isActive: false);
                break;
        }
    }

    /// <summary>Of a button's several uses it shows that of a short press, and of several such the one that is ready first.</summary>
    private IHasChargesSkill? FindShownSkill(string family) => _activeSkills.AllSkills
        .Where(skill => skill.IsEnabled && skill.Family == family)
        .MinBy(static skill => (IsForHold: (skill.UseTrigger & ~ButtonState.Hold) == ButtonState.None, GetWait(skill)));

    private void HandlePassiveSkillLaunchResponse(PassiveSkillLaunchResponseSignal signal)
    {
        if (signal.Response == SkillResponseType.SuccessUsage && _buttons.TryGetValue(signal.SkillFamily, out var button))
        {
            button.StartPassiveSkillCharging(
                signal.CurrentChargesProvider, signal.CurrentCooldownProvider, signal.ChargeCooldown, isSkillEnabled: true);
        }
    }

    private void AttackPowerChanged(float power) =>
        GetInputModel(SkillFamilies.Ultimate)?.SetFillProgress.Execute(power / _attackPower.AttackPowerForUltimate);

    private void OnAddSkill(IActiveSkill skill) => SetVisible(skill, true);

    private void OnRemoveSkill(IActiveSkill skill) => SetVisible(skill, false);

    private void SetVisible(IActiveSkill skill, bool isVisible) =>
        GetInputModel(skill.Family)?.IsVisible.Value = isVisible;

    private void OnInputState(string action, ButtonState state, float duration) =>
        GetInputModel(action)?.IsPressed.Value = state is ButtonState.Press or ButtonState.Hold;

    private SkillInputViewModel? GetInputModel(string family) => _buttons.GetValueOrDefault(family)?.Model;
}
