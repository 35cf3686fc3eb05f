using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow;

namespace Skyline.Ai;

/// <summary>Names the enemies that belong together, such as those of one mission.</summary>
public sealed class EnemyGroupId(string? text = "") : TextId<EnemyGroupId>(text)
{
    public static explicit operator EnemyGroupId(string? text) => new(text);

    public static explicit operator EnemyGroupId(BotsBrainId? id) => new(id);

    public static explicit operator EnemyGroupId(MissionEnvironmentId? id) => new(id);
}
