using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Signals;

namespace Skyline.Ui.Hud.Squad;

/// <summary>Mirrors the squad on the battle screen's cards, and turns clicks and hotkeys into hero switches.</summary>
public sealed class HeroSquadViewMediator(
    IHeroesSquadService squad,
    IAttackPowerConfiguration attackPowerConfiguration,
    IConfigProviderService configProvider,
    IAssetDatabase assetDatabase,
    IUnitsDatabase unitsDatabase,
    IWindowProvider windowProvider,
    IPlayerProvider playerProvider,
    ICharacterProvider characterProvider,
    IReviveCharacterRequest reviveCharacterRequest,
    IInputManager inputManager,
    ISignalObservable signals) : IViewMediator, IInitialize, IDisposable
{
    private const float SwitchMembersLockTime = 0.4f;

    private readonly Dictionary<IHeroSquadMember, HeroSquadMemberLink> _memberLinks = [];
    private readonly DisposableGroup _listeners = new();
    private readonly CoroutineContainer _selectMemberLocker = new();
    private HeroSquadViewModel _squadModel = null!;
    private bool _isEnable;

    public void Initialize() => Runtime.Current.Tasks.Run(InitializeAsync(), "Building the squad panel");

    public void Enable()
    {
        _isEnable = true;
        inputManager.States.OnSetState += SetInputState;
    }

    public void Disable()
    {
        _isEnable = false;
        inputManager.States.OnSetState -= SetInputState;
    }

    public void Dispose()
    {
        foreach (var link in _memberLinks.Values)
        {
            RemoveMemberView(link);
        }

        _memberLinks.Clear();
        _listeners.Dispose();
        squad.CharacterSelected -= CharacterSelected;
        signals.Unsubscribe<CharacterSkinSelectedSignal>(ShowPortraits);
    }

    private async Task InitializeAsync()
    {
        await Runtime.Current.Tasks.Until(() => squad.IsInitialized);
        var screen = windowProvider.GetScreen<BattleScreenViewModel>();
        if (!_isEnable)
        {
            screen.Hide.Execute(null);
        }

        _squadModel = screen.HeroSquadViewModel;
        squad.Members.Added.Subscribe(added => AddMember(added.Value)).AddTo(_listeners);
        squad.Members.Removed.Subscribe(removed => RemoveMember(removed.Value)).AddTo(_listeners);
        squad.CharacterSelected += CharacterSelected;
        signals.Subscribe<CharacterSkinSelectedSignal>(ShowPortraits);
        foreach (var member in squad.Members)
        {
            AddMember(member);
        }

        CharacterSelected(squad.SelectedMember.CharacterId);
    }

    private void AddMember(IHeroSquadMember member)
    {
        var link = new HeroSquadMemberLink(new HeroSquadMemberViewModel(), new DisposableGroup());
        var card = link.Model;
        card.HealthBarConfiguration.Value = configProvider.Get<HealthBarSettings>()!.Player;
        card.Health.Value = member.HealthNormalized.Value;
        ShowPortrait(member, card);
        card.NameFrase.Value = unitsDatabase.Get(member.CharacterId).LocalizedName;
        SetMemberState(member.IsSelected, member, card);
        _memberLinks[member] = link;
        SubscribeToUpdates(member, link);
        _squadModel.Members.Add(card);
    }

    private void ShowPortraits()
    {
        foreach (var (member, link) in _memberLinks)
        {
            ShowPortrait(member, link.Model);
        }
    }

    private void ShowPortrait(IHeroSquadMember member, HeroSquadMemberViewModel card) =>
        card.Icon.Value = assetDatabase.GetSprite(characterProvider.Get(member.CharacterId).CurrentSkin!.HeroSquadIconId);

    private void SubscribeToUpdates(IHeroSquadMember member, HeroSquadMemberLink link)
    {
        var card = link.Model;
        member.AttackPower.SubscribeEachFrame(power =>
        {
            card.AttackPower.Value = power / attackPowerConfiguration.AttackPowerForUltimate;
            SetMemberUltimateState(member, card);
        }).AddTo(link.Listeners);
        member.HealthNormalized.SubscribeEachFrame(health =>
        {
            card.Health.Value = health;
            SetMemberState(member.IsSelected, member, card);
        }).AddTo(link.Listeners);
        card.State.Subscribe(_ => UpdateHotkeys()).AddTo(link.Listeners);
        card.TrySelect.AddListener(TrySelectCharacter);
    }

    private void RemoveMember(IHeroSquadMember member)
    {
        if (_memberLinks.Remove(member, out var link))
        {
            RemoveMemberView(link);
            UpdateHotkeys();
        }
    }

    private void RemoveMemberView(HeroSquadMemberLink link)
    {
        link.Model.TrySelect.RemoveListener(TrySelectCharacter);
        _squadModel.Members.Remove(link.Model);
        link.Listeners.Dispose();
    }

    private void CharacterSelected(CharacterId characterId)
    {
        foreach (var (member, link) in _memberLinks)
        {
            SetMemberState(member.CharacterId == characterId, member, link.Model);
        }
    }

    private void SetMemberState(bool isSelected, IHeroSquadMember member, HeroSquadMemberViewModel card)
    {
        card.State.Value = member.HealthNormalized.Value <= 0f ? HeroSquadMemberState.Dead
            : isSelected ? HeroSquadMemberState.Selected
            : HeroSquadMemberState.Active;
        card.IsVisible.Value = !isSelected;
        SetMemberUltimateState(member, card);
    }

    private void SetMemberUltimateState(IHeroSquadMember member, HeroSquadMemberViewModel card) =>
        card.Ultimate.Value = member is not { IsSelected: false, HealthNormalized.Value: > 0f, HasUltimate: true }
            ? HeroSquadMemberUltimate.NotObtained
            : member.AttackPower.Value >= attackPowerConfiguration.AttackPowerForUltimate
                ? HeroSquadMemberUltimate.ReadyToUse
                : HeroSquadMemberUltimate.Active;

    private void UpdateHotkeys()
    {
        foreach (var (member, link) in _memberLinks)
        {
            link.Model.Hotkeys.Value =
                [.. HeroSquadHotkeys.Actions.Where(action => HeroSquadHotkeys.FindMember(squad.Members, action) == member)];
        }
    }

    private void SetInputState(string action, ButtonState state, float duration)
    {
        if (state == ButtonState.Press && HeroSquadHotkeys.FindMember(squad.Members, action) is { } member)
        {
            TrySelectCharacter(member.CharacterId);
        }
    }

    private void TrySelectCharacter(HeroSquadMemberViewModel card)
    {
        if (CanSelectNewMember())
        {
            TrySelectCharacter(_memberLinks.First(pair => pair.Value.Model == card).Key.CharacterId);
        }
    }

    private void TrySelectCharacter(CharacterId characterId)
    {
        switch (squad.TrySelectMember(characterId))
        {
            case SelectSquadHeroResponse.Success or SelectSquadHeroResponse.AlreadySelected:
                LockSelection();
                break;

            // A fallen hero's own popup is about to open, and there is only one.
            case SelectSquadHeroResponse.Dead when squad.SelectedMember.HealthNormalized.Value > 0f:
                TryRevive(characterId);
                break;
        }
    }

    private bool CanSelectNewMember()
    {
        var combat = playerProvider.Player!.CombatManager;
        if (combat.ActiveSkills.RunningSkill is { } skill && squad.AvailableToInterruptFamilies.Contains(skill.Family))
        {
            skill.Interrupt();
        }

        return _isEnable && !_selectMemberLocker.IsPlaying && !combat.ActiveSkills.HasRunningSkill && !combat.ReactionManager.HasActive;
    }

    private void TryRevive(CharacterId characterId) => reviveCharacterRequest
        .Build(characterId)
        .SetFirstOptionAction(null)
        .SetAdsOptionAction(null, _ =>
        {
            LockSelection();
            squad.TrySelectMember(characterId);
        })
        .Start(0f);

    private void LockSelection() => _selectMemberLocker.Start(CoroutineExtention.WaitAndStart(SwitchMembersLockTime, null));

    private sealed record HeroSquadMemberLink(HeroSquadMemberViewModel Model, DisposableGroup Listeners);
}
