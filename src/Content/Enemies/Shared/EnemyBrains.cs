using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Groups;

namespace Skyline.Content.Enemies.Shared;

/// <summary>How many enemies attack at once, and in which order their groups take turns.</summary>
public static class EnemyBrains
{
    /// <summary>Short, because a boss rests in the opening that ends each of his series.</summary>
    private const float BossCooldown = 1f;

    public static BotsConfig Create() => new()
    {
        PlayerTargetBrainConfig = Brain(melee: 2, range: 1, cooldown: 3f),
        NeutralTargetBrainConfig = Brain(melee: 1, range: 1, cooldown: 4f),
    };

    /// <summary>A brain with so many melee and ranged attackers at once; a boss takes the token of one of them.</summary>
    public static BrainConfig Brain(int melee, int range, float cooldown) => new()
    {
        TokensLimit = melee + range,
        GroupConfigs =
        [
            Group(BotGroupUtility.Melee, melee, cooldown),
            Group(BotGroupUtility.Range, range, cooldown),
            Group(BotGroupUtility.Boss, 1, BossCooldown),
        ],

        // Every sequence names every group: the cycle would stall at one whose only group has nobody ready.
        Priority = new BotGroupPriorityConfig
        {
            Sequences =
            [
                new() { Groups = [BotGroupUtility.Boss, BotGroupUtility.Range, BotGroupUtility.Melee] },
                new() { Groups = [BotGroupUtility.Boss, BotGroupUtility.Melee, BotGroupUtility.Range] },
            ],
        },
    };

    private static BotGroupConfig Group(BotGroupId id, int attackers, float cooldown) =>
        new() { GroupId = id, MaxAttackers = attackers, TokenCooldown = cooldown, TakeBackTokenCooldown = cooldown * 0.25f };
}
