using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Services.Badges;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Heroes.Skills;
using Skyline.Units.Player;
using Skyline.Units.Services;
using Skyline.Utilities;
using TabType = Skyline.Ui.Heroes.TabButtonView.TabType;

namespace Skyline.Ui.Heroes;

/// <summary>Runs the hero screen: pauses the game, opens its parts in order, and keeps the tabs in step with the selected hero.</summary>
public sealed class SkillsScreenViewMediator(
    CharacterSkillTreeViewMediator characterSkillTree,
    GadgetSkillTreeViewMediator gadgetSkillTree,
    TaskPump tasks,
    IWindowModelsFactory windowModelsFactory,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IViewNavigationTrackingService tracking,
    IViewCharacterSelectionProvider selection,
    IVisualNotificationsService notifications,
    IHeroesSquadService squad,
    ITutorialService tutorialService,
    ICampaignLevelProvider campaignLevelProvider,
    ITimeScaleService timeScaleService,
    HeroRewardFinder heroRewards) : ViewNavigationTrackingMediator(tracking), INeedInitialize, IDisposable
{
    private const int TutorialActivationLevel = 3;

    private readonly DisposableGroup _badges = new();

    /// <summary>Fill the tabs that nobody sees yet, one a frame, as all at once would cause a hitch.</summary>
    private readonly Queue<Action> _hiddenTabs = new();
    private SkillsScreenViewModel _screenViewModel = null!;
    private bool _isEnabled;

    public void Initialize()
    {
        _screenViewModel = windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true);
        _screenViewModel.TryShow.AddListener(_ => Enable());
        _screenViewModel.Hide.AddListener(_ => Disable());
        _screenViewModel.SelectTab.AddListener(OnTabRequested);
        _screenViewModel.Back.AddListener(() => navigator.Back());
        _screenViewModel.GadgetOpened.AddListener(() => Analytics.GadgetScreenOpened(selection.SelectedCharacterId));
        _screenViewModel.SkinOpened.AddListener(() => Analytics.SkinScreenOpened(selection.SelectedCharacterId));
        selection.CharacterSelected += OnViewCharacterSelected;
    }

    public override void Enable()
    {
        if (_isEnabled)
        {
            return;
        }

        base.Enable();
        _isEnabled = true;
        Analytics.HeroesScreenOpened();
        selection.SelectCharacter(squad.SelectedMember.CharacterId);
        _screenViewModel.Show.Execute(null);
        EnableTabs();

        // The selection came before the new list: in the old one, a hero who has joined since is still to be earned on a district's track.
        _screenViewModel.DisableUnlockLabels.Execute();
        tasks.Run(FillHiddenTabs(), "Opening the hero screen");
        timeScaleService.SetTimeScale(0f);
        tutorialService.AddEvent(new TutorialEventId(campaignLevelProvider.CurrentLevel < TutorialActivationLevel
            ? "VisitedHeroesScreenBeforeTutorial"
            : "VisitedHeroesScreenAfterTutorial"));
    }

    public override void Disable()
    {
        if (!_isEnabled)
        {
            return;
        }

        base.Disable();
        _isEnabled = false;
        DisableTabs();
        timeScaleService.ResetTimeScale();
    }

    /// <summary>Builds the screen and fills its tabs unseen, so that the first opening is as quick as later ones.</summary>
    public void Preload()
    {
        windowProvider.GetScreen<SkillsScreenViewModel>();
        selection.SelectCharacter(squad.SelectedMember.CharacterId);
        EnableTabs();
        FillHiddenTabsNow();
        DisableTabs();
    }

    public void Dispose() => _badges.Dispose();

    private void EnableTabs()
    {
        _screenViewModel.CharacterSelectViewModel.TryShow.Execute(null);
        _screenViewModel.PreviewCharacterViewModel.TryShow.Execute(null);
        characterSkillTree.Enable();
        _hiddenTabs.Enqueue(() => _screenViewModel.GadgetSelectViewModel.TryShow.Execute(null));
        _hiddenTabs.Enqueue(() =>
        {
            _screenViewModel.SkinsSelectViewModel.TryShow.Execute(null);
            gadgetSkillTree.Enable();
        });
    }

    private async Task FillHiddenTabs()
    {
        while (_hiddenTabs.Count > 0)
        {
            await tasks.NextFrame();
            if (_hiddenTabs.TryDequeue(out var fill))
            {
                fill();
            }
        }
    }

    private void FillHiddenTabsNow()
    {
        while (_hiddenTabs.TryDequeue(out var fill))
        {
            fill();
        }
    }

    /// <summary>Whoever opens the screen on a tab goes on to select something there.</summary>
    private void OnTabRequested(TabType tab)
    {
        if (tab is TabType.Gadgets or TabType.Skins)
        {
            FillHiddenTabsNow();
        }
    }

    private void DisableTabs()
    {
        _hiddenTabs.Clear();
        characterSkillTree.Disable();
        gadgetSkillTree.Disable();
        _screenViewModel.CharacterSelectViewModel.Hide.Execute(null);
        _screenViewModel.PreviewCharacterViewModel.Hide.Execute(null);
        _screenViewModel.GadgetSelectViewModel.Hide.Execute(null);
        _screenViewModel.SkinsSelectViewModel.Hide.Execute(null);
    }

    private void OnViewCharacterSelected(CharacterId characterId)
    {
        foreach (var button in _screenViewModel.CharacterSelectViewModel.Characters)
        {
            button.IsSelected.Value = button.CharacterId.Value == characterId;
            if (button.IsSelected.Value)
            {
                UpdateTabs(characterId, button.ButtonType.Value);
            }
        }

        if (_screenViewModel.CurrentTabType.Value == TabType.Gadgets)
        {
            Analytics.GadgetScreenOpened(characterId);
        }

        _badges.Dispose();
        foreach (var (tab, key) in HeroBadges.GetKeys(characterId))
        {
            notifications.GetAmount(key).Subscribe(count => _screenViewModel.HasUpgrades.Execute(count > 0, tab)).AddTo(_badges);
        }
    }

    private void UpdateTabs(CharacterId characterId, CharacterSelectButtonType type)
    {
        var isObtained = type == CharacterSelectButtonType.Obtain;
        if (!isObtained)
        {
            _screenViewModel.SelectTab.Execute(TabType.Details);
        }

        _screenViewModel.EnableTab.Execute(isObtained);
        _screenViewModel.DisableUnlockLabels.Execute();
        if (type == CharacterSelectButtonType.AvailableForDiscoveryInProgression && heroRewards.Find(characterId) is not null)
        {
            _screenViewModel.ShowUnlockLabel.Execute(characterId);
        }
    }
}
