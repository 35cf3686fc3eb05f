using Skyline.Guidance.Conversations;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Missions.Talks;

/// <summary>Who speaks when in a conversation. Declare it as a static field: <see cref="TalkCatalogue"/> finds it there.</summary>
/// <remarks>
/// The texts are the phrases <c>talk.Name.1</c>, <c>talk.Name.2</c> and so on, in reading order, each answer followed by its replies.
/// An answer also needs <c>talk.Name.n.short</c> for its button, and a speaker <c>speaker.UnitId</c>.
/// </remarks>
public sealed record Talk(string Name, params IReadOnlyList<TalkLine> Lines)
{
    /// <summary>A line of whichever hero is being played.</summary>
    public static TalkLine Hero => new TalkLine.Spoken(null);

    public ConversationId Id => new(Name);

    public static TalkLine Says(UnitId speaker) => new TalkLine.Spoken(speaker);

    public static TalkLine Choice(params IReadOnlyList<TalkAnswer> answers) => new TalkLine.Choice(answers);

    /// <summary>Four lines: the hero accepts and the giver replies; the hero declines and the giver replies.</summary>
    public static TalkLine Offer(UnitId giver, ActionType accept = ActionType.AcceptSideMission) =>
        Choice(new TalkAnswer(accept, Says(giver)), new TalkAnswer(ActionType.Decline, Says(giver)));
}
