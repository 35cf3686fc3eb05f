using System.Globalization;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.SideMissions;

/// <summary>Shows a card for each proposed chain of side missions, and offers the mission of the one that is picked.</summary>
public sealed class SideMissionSelectionViewMediator(
    IViewNavigationTrackingService viewNavigationTrackingService,
    IWindowProvider windowProvider,
    IProposedSideMissionService proposals,
    IInteractableSideMissionService sideMissions,
    IInteractableSideMissionProvider sideMissionProvider,
    ISideMissionProgressProvider progressProvider,
    IAssetDatabase assetDatabase) : ViewNavigationTrackingMediator(viewNavigationTrackingService), IInitialize
{
    private SideMissionSelectionViewModel _viewModel = null!;
    private bool _isOpen;

    public void Initialize()
    {
        _viewModel = windowProvider.GetPopup<SideMissionSelectionViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public override void Enable()
    {
        base.Enable();
        _isOpen = true;
        foreach (var card in _viewModel.Items.ToArray())
        {
            _viewModel.Items.Remove(card);
        }

        var chains = proposals.Get().ToList();
        chains.ForEach(chain => _viewModel.Items.Add(CreateCard(chain)));
        _viewModel.Show.Execute(null);
        Analytics.MissionsOfferShown(
            [.. chains.Select(chain => Describe(chain.ChainId!))],
            [.. sideMissionProvider.GetCompletedSideMissionChainIds().Select(static id => id.ToString())]);
    }

    public override void Disable()
    {
        if (_isOpen)
        {
            _isOpen = false;
            base.Disable();
        }
    }

    private ProposedSideMissionInfo Describe(SideMissionChainId id) => new(id, progressProvider.Get().GetCompleteMissionAmount(id) + 1);

    private SideMissionViewModel CreateCard(ProposedSideMissionChainInfo chain)
    {
        var card = new SideMissionViewModel();
        card.ChainId.Value = chain.ChainId!;
        card.ChainName.Value = chain.ChainLocalizedName;
        card.ChainDescription.Value = chain.ChainLocalizedDescription;
        card.CurrentProgress.Value =
            chain.MissionCount > 1 ? string.Create(CultureInfo.InvariantCulture, $"{chain.MissionIndex}/{chain.MissionCount}") : "";
        card.BorderSprite.Value = assetDatabase.GetSprite(chain.BorderSprite!);
        card.ChainSprite.Value = assetDatabase.GetSprite(chain.ChainSprite!);
        card.ChainTypeNSprite.Value = assetDatabase.GetSprite(chain.ChainTypeSprite!);
        card.CardType.Value =
            chain.Replay ? SideMissionCartType.Replay : chain.Continue ? SideMissionCartType.Continue : SideMissionCartType.Base;
        card.Accept.AddListener(Accept);
        return card;
    }

    private void Accept(string chainId)
    {
        // A second click while the popup closes would spawn a second mission.
        if (_isOpen)
        {
            _viewModel.Hide.Execute(null);
            sideMissions.SpawnInteractableMissionObject(new SideMissionChainId(chainId), isFirstEnter: false);
        }
    }
}
