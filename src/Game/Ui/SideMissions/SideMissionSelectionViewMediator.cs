using System.Globalization;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Guidance.Actions;
using Skyline.Guidance.Messages;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Chain;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Presentation.Input;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.World.FreePlay;

namespace Skyline.Ui.SideMissions;

/// <summary>Shows a card for each proposed chain of side missions, and offers the mission of the one that is picked.</summary>
public sealed class SideMissionSelectionViewMediator(
    IViewNavigationTrackingService viewNavigationTrackingService,
    IWindowProvider windowProvider,
    IProposedSideMissionService proposals,
    IInteractableSideMissionService sideMissions,
    IInteractableSideMissionProvider sideMissionProvider,
    ISideMissionProgressProvider progressProvider,
    IAssetDatabase assetDatabase,
    SideMissionInterlude interlude,
    IFreePlayStatusProvider freePlay,
    IInputFocus inputFocus,
    IQuietMoments quietMoments,
    IMissionMessageConfigurations messages,
    SignalBus signalBus,
    Clock clock) : ViewNavigationTrackingMediator(viewNavigationTrackingService), IInitialize, ITick
{
    /// <summary>What the dispatcher says when somebody waits for the player; a mission that starts at once has its own briefing.</summary>
    public static readonly MessageId Accepted = new("side.selection.accepted");

    /// <summary>The dispatcher's answer to a player who postpones his choice: when he will be asked again.</summary>
    public static readonly MessageId Postponed = new("side.selection.postponed");

    /// <summary>Seconds of free play after which a postponed choice is offered again in the next quiet moment.</summary>
    private const float PostponeTime = 60f;

    /// <summary>Seconds after which it is offered without one: the story goes on only after these missions.</summary>
    private const float LongestWait = 120f;

    private SideMissionSelectionViewModel _viewModel = null!;
    private bool _isOpen;
    private float? _postponedFor;

    public void Initialize()
    {
        _viewModel = windowProvider.GetPopup<SideMissionSelectionViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Postpone.AddListener(Postpone);
    }

    public void Tick()
    {
        if (_postponedFor is { } time && freePlay.IsFreePlay && inputFocus.IsPlaying)
        {
            _postponedFor = time - clock.FrameTime;
            if (_postponedFor <= (quietMoments.IsNow ? 0f : -LongestWait))
            {
                _viewModel.TryShow.Execute(null);
            }
        }
    }

    public override void Enable()
    {
        base.Enable();
        (_isOpen, _postponedFor) = (true, null);
        _viewModel.MissionsLeft.Value = interlude.MissionsLeft;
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
        _postponedFor = null;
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

    private void Postpone()
    {
        if (_isOpen)
        {
            _viewModel.Hide.Execute(null);
            _postponedFor = PostponeTime;
            sideMissions.LetPlayerRoam();
            signalBus.CallOverRadio(messages, Postponed);
        }
    }

    private void Accept(string chainId)
    {
        // A second click while the popup closes would spawn a second mission.
        if (_isOpen)
        {
            _viewModel.Hide.Execute(null);
            if (sideMissions.SpawnInteractableMissionObject(new SideMissionChainId(chainId), isFirstEnter: false))
            {
                signalBus.CallOverRadio(messages, Accepted);
            }
        }
    }
}
