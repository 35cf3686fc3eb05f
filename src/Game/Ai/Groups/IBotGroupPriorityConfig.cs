using System.Diagnostics.CodeAnalysis;

namespace Skyline.Ai.Groups;

/// <summary>A cycle of group orders; each token handed out moves on to the next.</summary>
public interface IBotGroupPriorityConfig
{
    bool TryGetPrioritySequence(int attackNumber, [NotNullWhen(true)] out BotGroupsPrioritySequence? sequence);

    void SetGroupsWithBots(IReadOnlyList<BotGroupId> groupsWithBots);

    /// <summary>A deep copy that knows of no bots.</summary>
    IBotGroupPriorityConfig Clone();
}
