using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance.Conversations;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Units;
using Skyline.Utilities;
using Skyline.World.Interaction;

namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>Walks the current conversation: one candidate line is spoken, several are offered, none ends it.</summary>
public sealed class ConversationScreenViewMediator(
    IWindowModelsFactory windowModelsFactory, IConversationDatabaseConfiguration database, IConversationTypingConfiguration typing,
    IAssetDatabase assetDatabase, IUINavigator navigator, SignalBus signalBus, IConversationProvider conversationProvider,
    IConversationInfoProvider infoProvider) : IViewMediator, INeedInitialize
{
    private ConversationScreenViewModel _viewModel = null!;
    private Conversation? _conversation;
    private IReadOnlyList<UnitResponse> _candidates = [];
    private UnitResponse? _lastResponse;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<ConversationScreenViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.ClickShortAnswerButton.AddListener(index => Speak(_candidates[index]));
        _viewModel.RequestNextAction.AddListener(() => Offer(_lastResponse!.NextResponseIds));
        _viewModel.TypingDelay.Value = typing.TypingDelay;
        _viewModel.WaitingTime.Value = typing.WaitingTime;
    }

    public void Enable()
    {
        if (_conversation is not null)
        {
            return;
        }

        _conversation = database.GetConversation(conversationProvider.CurrentConversationId);
        _lastResponse = null;
        _viewModel.Show.Execute(null);
        Offer(_conversation.StartResponses);
    }

    public void Disable() => _conversation = null;

    private void Offer(IReadOnlyList<string> ids)
    {
        _candidates = _conversation!.GetUnitResponses(ids);
        _viewModel.HideAnswerButtons.Execute();
        switch (_candidates)
        {
            case []:
                navigator.Show<BattleScreenViewModel>();
                break;
            case [var only]:
                Speak(only);
                break;
            default:
                ShowAnswers();
                break;
        }
    }

    private void ShowAnswers()
    {
        foreach (var (index, answer) in _candidates.Index())
        {
            var icon = assetDatabase.GetSprite(AssertUtils.Required(answer.ActionIcon));
            var text = AssertUtils.Required(answer.ShortLineLocalized).Value;
            _viewModel.SetShortAnswer.Execute((new ConversationResponseShortAnswerData(icon, text), index));
        }

        // Only a question stays above its answers.
        if (_lastResponse is null or { UnitType: UnitType.Player })
        {
            _viewModel.HideDialog.Execute();
        }
    }

    private void Speak(UnitResponse response)
    {
        _lastResponse = response;
        if (response.Action == ActionType.AcceptMission)
        {
            signalBus.Fire(new AcceptMissionInDialogueSignal());
        }
        else if (response.Action == ActionType.AcceptSideMission)
        {
            signalBus.Fire(new AcceptSideMissionSignal());
        }

        _viewModel.HideAnswerButtons.Execute();
        _viewModel.ShowDialog.Execute(new ConversationResponseData(
            infoProvider.GetUnitName(response.UnitType, response.UnitId), response.LineLocalized?.Value ?? "", response.PortraitFlip,
            IsPlayer: response.UnitType == UnitType.Player));
    }
}
