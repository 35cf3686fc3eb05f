using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Upgrades;
using Skyline.Presentation.Stands;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Rewards.Ads;
using Skyline.Units.Presets;
using Skyline.Utilities;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>Shows the selected hero on the stand, and lets bulletins speed up the unlocking of one that the player lacks.</summary>
public sealed class PreviewCharacterViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IViewCharacterSelectionProvider selection,
    ICharacterProvider characterProvider,
    ICharacterUpgradeService upgradeService,
    IUnitsDatabase unitsDatabase,
    IUnitStand unitStand,
    UnitStandPresenter standPresenter,
    IAssetDatabase assetDatabase,
    IDistrictProgressionProvider progressionProvider,
    HeroRewardFinder heroRewards,
    IUINavigator navigator,
    IWindowProvider windowProvider,
    ICharacterUnlockProvider unlockProvider,
    RewardedAdProcessingUiWrapper adWrapper,
    ICharacterService characterService,
    IInventoryService inventoryService,
    UnlockBoostCooldown cooldown) : IViewMediator, INeedInitialize, IDisposable
{
    private const string AdPlacement = "HeroOpenSpeedUp_HeroScreen";
    private const string HeroScreenPlacement = "HeroScreen";

    private PreviewCharacterViewModel _viewModel = null!;
    private CharacterSelectViewModel _characterSelectViewModel = null!;
    private CharacterId _currentCharacter = null!;
    private CharacterId? _unlockedCharacter;
    private bool _isEnabled;

    public void Initialize()
    {
        selection.CharacterSelected += SetCharacter;
        upgradeService.OnNextCharacterUnlocked += OnNextCharacterUnlocked;
        var screen = windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true);
        _viewModel = screen.PreviewCharacterViewModel;
        _characterSelectViewModel = screen.CharacterSelectViewModel;
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.MakeCharacterVisible.AddListener(MakeCharacterVisible);
        _viewModel.RotateCharacter.AddListener(unitStand.RotateCharacter);
        _viewModel.MoveToProgression.AddListener(MoveToProgression);
        _viewModel.Boost.AddListener(() => adWrapper.Watch(_viewModel.BoostButton, AdPlacement, GrantBoost));
    }

    public void Enable()
    {
        _isEnabled = true;
        unitStand.SetActive(true);
        unitStand.SetCharacterVisibility(true);
        _viewModel.Show.Execute(null);
        SetCharacter(selection.SelectedCharacterId);
    }

    public void Disable()
    {
        _isEnabled = false;
        cooldown.Stop();
        unitStand.SetActive(false);
    }

    public void Dispose()
    {
        selection.CharacterSelected -= SetCharacter;
        upgradeService.OnNextCharacterUnlocked -= OnNextCharacterUnlocked;
    }

    private void SetCharacter(CharacterId hero)
    {
        // Other windows share the stand, and opening shows the selected hero anyway.
        if (!_isEnabled)
        {
            return;
        }

        cooldown.Stop();
        var wasJustUnlocked = hero == _unlockedCharacter;
        _unlockedCharacter = null;
        if (wasJustUnlocked)
        {
            _viewModel.PlayPercentChangeAnimation.Execute(PercentCounter.OneHundredPercent, () => ShowCharacter(hero));
            unitStand.SetNextPercent(PercentCounter.OneHundredPercent);
        }
        else
        {
            ShowCharacter(hero);
        }
    }

    private void ShowCharacter(CharacterId hero)
    {
        standPresenter.Show(hero);
        UpdateDetails(hero);
    }

    private void UpdateDetails(CharacterId hero)
    {
        var preset = unitsDatabase.Get(new UnitId(hero));
        _viewModel.Name.Value = preset.Name;
        _viewModel.Description.Value = preset.Description;
        _currentCharacter = hero;
        if (_characterSelectViewModel.Characters.FirstOrDefault(other => other.CharacterId.Value == hero) is not { } button)
        {
            return;
        }

        _viewModel.HeroVideoClips.Clear();
        foreach (var clip in characterProvider.Get(hero).PreviewVideo)
        {
            _viewModel.HeroVideoClips.Add(assetDatabase.GetVideoClip(clip));
        }

        _viewModel.SetType.Execute(button.ButtonType.Value);
        switch (button.ButtonType.Value)
        {
            case CharacterSelectButtonType.AvailableForDiscoveryForPercents:
                var (item, parts) = (unlockProvider.Get(hero), inventoryService.GetCharacterParts(hero).Amount);
                _viewModel.SetBoostText.Execute(parts, item.CharacterPartsRequired, (float)item.BoostPercent);
                unitStand.SetBlackoutPercent(parts);
                cooldown.Show(hero, _viewModel);
                break;
            case CharacterSelectButtonType.AvailableForDiscoveryInProgression when heroRewards.Find(hero) is var (progression, level):
                _viewModel.SetProgressionCounter.Execute(progression.LevelInfo.Level, level, progression.DistrictId);
                break;
        }
    }

    private void GrantBoost()
    {
        var hero = _currentCharacter;
        var item = unlockProvider.Get(hero);
        characterService.ApplyUnlockBoost(new CharacterParts(hero, (int)Math.Round(item.BoostPercent * item.CharacterPartsRequired)));
        cooldown.Begin(hero);
        var price = new ResourcePrice([new CharacterParts(hero, item.CharacterPartsRequired)]);
        if (characterService.CanUnlock(price))
        {
            // The button must not start another bulletin while the unlock animation plays.
            _viewModel.IsCollected.Value = true;
            _viewModel.AdsTimer.Value = "";
            _unlockedCharacter = hero;
            characterService.Unlock(hero, price);
            return;
        }

        var parts = inventoryService.GetCharacterParts(hero).Amount;
        _viewModel.PlayPercentChangeAnimation.Execute(parts, null);
        unitStand.SetNextPercent(parts);
        cooldown.Show(hero, _viewModel);
    }

    private void OnNextCharacterUnlocked(CharacterUpgradeResponse response)
    {
        if (_isEnabled && response.CharacterId is { } hero)
        {
            UpdateDetails(hero);
        }
    }

    private void MakeCharacterVisible(bool isVisible)
    {
        unitStand.SetCharacterVisibility(isVisible);
        if (isVisible)
        {
            unitStand.ResetRotation();
        }
    }

    private void MoveToProgression()
    {
        // A closed district can't be looked at yet.
        var own = heroRewards.Find(_currentCharacter)!.Value.Progression;
        var progression = own.IsUnlocked ? own : progressionProvider.GetAllProgressions()[0];
        navigator.Back();
        navigator.ShowProgression(windowProvider, progression.DistrictId, HeroScreenPlacement);
    }
}
