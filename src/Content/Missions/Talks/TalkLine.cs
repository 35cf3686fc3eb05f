using Skyline.Guidance.Conversations;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Missions.Talks;

/// <summary>A line of a <see cref="Talk"/>, or a choice between the hero's answers.</summary>
public abstract record TalkLine
{
    /// <summary>A line of the speaker, or of the hero if there is none.</summary>
    public sealed record Spoken(UnitId? Speaker) : TalkLine;

    /// <summary>Up to three answers, of which the player picks one.</summary>
    public sealed record Choice(IReadOnlyList<TalkAnswer> Answers) : TalkLine;
}

/// <summary>An answer of the hero, and the lines that follow only this answer.</summary>
public sealed record TalkAnswer(ActionType Action, params IReadOnlyList<TalkLine> Replies);
