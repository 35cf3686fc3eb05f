using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Conversations;
using Skyline.Missions.Flow.Side;

namespace Skyline.World.Interaction.Actions;

/// <summary>Shows a conversation and waits for its end; while a side mission runs, it may be another one.</summary>
public sealed class ShowConversationAction(ConversationId baseConversationId, ConversationId? hasAcceptedMissionConversationId = null)
    : InitializedAction
{
    private IConversationService _conversationService = null!;
    private ISideMissionInfoProvider _missions = null!;

    public override Task Invoke(CancellationToken token) => _conversationService.ShowConversation(
        _missions.CurrentMissionInfo is null ? baseConversationId : hasAcceptedMissionConversationId ?? baseConversationId);

    protected override void OnInitialize(Container container)
    {
        _conversationService = container.Resolve<IConversationService>();
        _missions = container.Resolve<ISideMissionInfoProvider>();
    }
}
