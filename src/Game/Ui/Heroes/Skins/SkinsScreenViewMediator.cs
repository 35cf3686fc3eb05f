using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;
using Skyline.Presentation.Stands;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Preview;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Shop;
using Skyline.Utilities;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>Lists the selected hero's skins, and obtains and puts on the one that is pressed.</summary>
public sealed class SkinsScreenViewMediator(
    IWindowModelsFactory windowModelsFactory,
    ICharacterProvider characterProvider,
    IViewCharacterSelectionProvider selection,
    IAssetDatabase assetDatabase,
    ICharacterSkinService skinService,
    ICharacterSkinUnlockerSetProvider unlockerSetProvider,
    IPopupProvider popupProvider,
    RewardedAdProcessingUiWrapper adWrapper,
    IInventoryService inventoryService,
    IUnitStand unitStand,
    UnitStandPresenter standPresenter) : IViewMediator, INeedInitialize
{
    private const string AdPlacement = "Skins";

    private SkinsSelectViewModel _viewModel = null!;
    private Character _character = null!;
    private CharacterSkinUnlockerSet _skinUnlockerSet = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true).SkinsSelectViewModel;
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.RotateCharacter.AddListener(unitStand.RotateCharacter);
    }

    public void Enable()
    {
        selection.CharacterSelected += OnViewCharacterSelected;
        _skinUnlockerSet = unlockerSetProvider.Get();
        OnViewCharacterSelected(selection.SelectedCharacterId);
    }

    public void Disable()
    {
        _viewModel.Skins.Clear();
        selection.CharacterSelected -= OnViewCharacterSelected;
        adWrapper.Dispose(invokeFailAction: true);
    }

    private void OnViewCharacterSelected(CharacterId characterId)
    {
        _character = characterProvider.Get(characterId);
        _viewModel.Skins.Clear();
        RefreshSkinsViews();
        _viewModel.Create.Execute();
        foreach (var free in _viewModel.Skins.Where(static cell => cell.CellType.Value == CharacterSkinCellType.Get))
        {
            free.SceneObject.Value!.SiblingIndex = 0;
        }
    }

    private void RefreshSkinsViews()
    {
        foreach (var skin in _character.SkinSet.Skins.Concat(_character.IsOwned ? _character.GetNotObtainedSkins() : []))
        {
            var cell = _viewModel.Skins.Find(other => other.SkinId.Value == skin.Id) ?? AddCell(skin);
            cell.IsSelected.Value = skin.Id == _character.CurrentSkin!.Id;
            if (_character.SkinSet.HasSkin(skin.Id))
            {
                cell.Icon.Value = assetDatabase.GetSprite(skin.IconId);
                cell.CellType.Value = CharacterSkinCellType.Obtained;
            }
            else
            {
                cell.CellType.Value = SkinCellRules.SetupSkinView(cell, skin, _skinUnlockerSet.FindUnlocker(skin.Id), assetDatabase);
            }
        }
    }

    private SkinCellViewModel AddCell(CharacterSkin skin)
    {
        var cell = new SkinCellViewModel();
        cell.SkinId.Value = skin.Id;
        cell.TryGetSkin.AddListener(_ => TryGetSkin(cell, skin));
        cell.GoalTipClick.AddListener(_ => Analytics.SkinScreenTappedEvent(_character.Id, skin.Id));
        _viewModel.Skins.Add(cell);
        return cell;
    }

    private void TryGetSkin(SkinCellViewModel cell, CharacterSkin skin)
    {
        switch (cell.CellType.Value)
        {
            case CharacterSkinCellType.Obtained:
                SelectSkin(skin.Id);
                break;
            case CharacterSkinCellType.Get or CharacterSkinCellType.Cash:
                TryObtainAndSelectSkin(skin.Id, cell.CellType.Value);
                break;
            case CharacterSkinCellType.Ad:
                var busy = _viewModel.Skins.Find(other => other != cell && other.WatchAdButton.IsProcessing.Value);
                busy?.WatchAdButton.IsProcessing.Value = false;
                adWrapper.Watch(cell.WatchAdButton, AdPlacement, () => OnAdsWatched(skin), invokeFailAction: false);
                break;
        }
    }

    private void OnAdsWatched(CharacterSkin skin)
    {
        // Nothing else grants the tokens that such a skin costs.
        inventoryService.AddAdTokens(((ResourcePrice)skin.Price).FindResource<AdToken>()!);
        TryObtainAndSelectSkin(skin.Id, CharacterSkinCellType.Ad);
    }

    private void TryObtainAndSelectSkin(CharacterSkinId skinId, CharacterSkinCellType type)
    {
        if (!skinService.CanObtainSkin(skinId))
        {
            popupProvider.Show<CashShopPopupViewModel>();
            return;
        }

        skinService.ObtainSkin(skinId);
        var goal = (_skinUnlockerSet.FindUnlocker(skinId) as CharacterSkinGoalUnlocker)?.Goal;
        SkinAnalytics.SendSkinUnlockedEvent(_character.Id, skinId, type, goal);
        SelectSkin(skinId);
    }

    private void SelectSkin(CharacterSkinId skinId)
    {
        skinService.SelectSkin(skinId);
        standPresenter.Show(_character.Id);
        Analytics.SkinChangedEvent(_character.Id, skinId);
        RefreshSkinsViews();
    }
}
