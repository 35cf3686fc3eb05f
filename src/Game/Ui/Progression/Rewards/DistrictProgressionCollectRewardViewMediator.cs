/*
 * Connects the reward popup's commands to showing, hiding, equipping and collecting. Initialize
 * has to run first, since it builds the two view models and attaches the listeners. TryShow leads
 * to Enable, which raises Show; Hide leads to Disable, which puts the stand away and has the
 * progression screen refresh its rewards. The screen's CashCount is shared with
 * ProgressionRewardCollector, which adds to it, while Close and Disable empty it here.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skins;
using Skyline.Presentation.Stands;
using Skyline.Services.Ads;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.Utilities;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>Runs the popup of a collected reward over the progression screen, which keeps the game paused.</summary>
public sealed class DistrictProgressionCollectRewardViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IGadgetService gadgetService,
    ICharacterSkinService skinService,
    ICharacterStandProgression stand,
    IDistrictProgressionProvider progressionProvider,
    IInventoryDecorator displayedCash,
    IAdsService adsService,
    ProgressionRewardCollector collector,
    HeroScreenLinks heroScreen,
    IViewNavigationTrackingService tracking) : ViewNavigationTrackingMediator(tracking), INeedInitialize
{
    private DistrictProgressionCollectRewardViewModel _viewModel = null!;
    private DistrictProgressionViewModel _screen = null!;
    private bool _isOpen;

    public void Initialize()
    {
        _screen = windowModelsFactory.Build<DistrictProgressionViewModel>(asSingle: true);
        _viewModel = windowModelsFactory.Build<DistrictProgressionCollectRewardViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Equip.AddListener(EquipReward);
        _viewModel.TryGet.AddListener(TryGetReward);
        _viewModel.Close.AddListener(Close);
    }

    public override void Enable()
    {
        // A repeated TryShow while the popup is open skips the base call, but the throttle and
        // Show below still run, so the popup can be refilled without counting as a second opening.
        if (!_isOpen)
        {
            _isOpen = true;
            base.Enable();
        }

        adsService.ThrottleInterstitial(ThrottleReason.ThrottleByRewardedScreen);
        _viewModel.Show.Execute(null);
    }

    public override void Disable()
    {
        // Keeps base.Disable paired with base.Enable when Hide is raised with nothing open.
        if (!_isOpen)
        {
            return;
        }

        _isOpen = false;
        base.Disable();
        // Cash is left here when Hide was raised without Close, as EquipReward does; Close zeroes
        // the count first.
        if (_screen.CashCount != 0)
        {
            // No coins fly, so nothing else would bring the counter up to date.
            _screen.CashCount = 0;
            displayedCash.Reset();
        }

        HideStand();
        _screen.ForceRefreshRewards.Execute();
    }

    private void HideStand()
    {
        stand.SetActive(false);
        stand.SetCharacterVisibility(false);
    }

    private void TryGetReward()
    {
        var progression = progressionProvider.GetProgression(_screen.SelectedDistrictId.Value);
        if (progression.CanCollectCurrentReward)
        {
            collector.Collect(progression, _viewModel.WatchAdButton);
        }
        else
        {
            Close();
        }
    }

    private void Close()
    {
        // The count must be handed over and zeroed before Hide, because Disable would otherwise
        // find it and reset the displayed cash while the coins fly.
        if (_screen.CashCount != 0)
        {
            _screen.CollectCash.Execute(_screen.CashCount);
            _screen.CashCount = 0;
        }

        _viewModel.Hide.Execute(null);
    }

    private void EquipReward()
    {
        // Hiding first puts the stand away before a hero screen opens. Cash and Skill have no case
        // below, so for them the popup just closes.
        _viewModel.Hide.Execute(null);
        var id = _viewModel.Id.Value;
        switch (_viewModel.Type.Value)
        {
            case DistrictProgressionRewardViewType.Character:
                heroScreen.ShowCharacter(new CharacterId(id));
                break;
            case DistrictProgressionRewardViewType.Gadget:
                gadgetService.ForceEquipGadget(new GadgetId(id));
                heroScreen.ShowGadget(new GadgetId(id));
                break;
            case DistrictProgressionRewardViewType.Skin:
                ObtainAndSelectSkin(new CharacterSkinId(id));
                break;
        }
    }

    private void ObtainAndSelectSkin(CharacterSkinId skinId)
    {
        // The skin is obtained and selected before the hero screen opens on it.
        skinService.ObtainSkin(skinId);
        skinService.SelectSkin(skinId);
        heroScreen.ShowSkin(skinId);
    }
}
