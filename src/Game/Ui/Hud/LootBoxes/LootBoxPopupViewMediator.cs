using Skyline.Configuration.Assets;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Economy;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Flight;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities;
using Skyline.World.LootBoxes;

namespace Skyline.Ui.Hud.LootBoxes;

/// <summary>Offers the box that the player stands at, pays its reward and opens it.</summary>
public sealed class LootBoxPopupViewMediator(
    IWindowModelsFactory windowModelsFactory, IPlayerProvider playerProvider, RewardedAdProcessingUiWrapper adWrapper,
    IInventoryService inventoryService, ResourceFlights flights, ILootBoxService lootBoxService, IAssetDatabase assetDatabase)
    : IViewMediator, INeedInitialize
{
    private const string AdPlacementOpenLootBox = "LocationLootbox";
    private const string AdPlacementOpenGraffiti = "LocationGraffiti";
    private const string IconPostfix = "LootBox";
    private const string ClaimReward = "ClaimReward";
    private const string CompleteGraffiti = "CompleteGraffiti";

    private LootBoxPopupViewModel _viewModel = null!;
    private IDisposable? _subscription;
    private int _cashToFly;

    private (string Placement, string Label) Current => lootBoxService.CurrentLootBoxType switch
    {
        LootBoxType.Chest => (AdPlacementOpenLootBox, ClaimReward),
        LootBoxType.Graffiti => (AdPlacementOpenGraffiti, CompleteGraffiti),
        var other => throw new NotImplementedException($"LootBoxType {other} is not supported yet"),
    };

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<LootBoxPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.PlayCollectEffect.AddListener(CollectResource);
        _viewModel.OnOpenBoxButtonClick.AddListener(GetBonusReward);
    }

    public void Enable()
    {
        if (_subscription is null)
        {
            _viewModel.Show.Execute(null);
            _subscription = lootBoxService.HasCurrentLootBox.Subscribe(OnCurrentLootBoxExists);
            playerProvider.OnSpawnPlayer += SetPlayer;
        }
    }

    public void Disable()
    {
        _subscription?.Dispose();
        _subscription = null;
        playerProvider.OnSpawnPlayer -= SetPlayer;
    }

    private void OnCurrentLootBoxExists(bool exists) => _viewModel.ShowOpenBoxButton.Execute(exists
        ? new OpenBoxButtonState(
            IsVisible: true, lootBoxService.IsCurrentLootBoxFree,
            assetDatabase.GetSprite(new SpriteAssetId($"{lootBoxService.CurrentLootBoxType}{IconPostfix}")), Current.Label)
        : new OpenBoxButtonState(IsVisible: false, IsFree: false, Icon: null, Label: ""));

    private void GetBonusReward()
    {
        if (lootBoxService.IsCurrentLootBoxFree)
        {
            CollectLootBoxBonus();
        }
        else
        {
            adWrapper.Watch(_viewModel.WatchAdButton, Current.Placement, CollectLootBoxBonus);
        }
    }

    private void CollectLootBoxBonus()
    {
        // A box that is no longer current would pay without opening, and so pay again.
        if (!lootBoxService.HasCurrentLootBox.Value)
        {
            return;
        }

        var reward = lootBoxService.CurrentLootBoxReward;
        inventoryService.AddCash(reward);
        _cashToFly += reward.Amount;
        SetPlayer(playerProvider.Player!);
        _viewModel.OpenBox.Execute(reward.Amount);
        lootBoxService.OpenCurrentLootBox();
    }

    private void CollectResource()
    {
        flights.FlyCash(_cashToFly, _viewModel.CashSpawnAnchor.Value);
        _cashToFly = 0;
    }

    private void SetPlayer(IUnit player) => _viewModel.PlayerHeadPosition.Value = player.Animator.GetBone(HumanBone.Head);
}
