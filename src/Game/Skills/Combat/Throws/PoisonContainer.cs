using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat.Throws;

/// <summary>A flask that leaves a poison field where it breaks.</summary>
public sealed class PoisonContainer : AbstractThrowableContainer
{
    public required ITemplate<PoisonField> Field { get; init; }

    protected override void BreakContainer(Vector3 position)
    {
        DevLogs.Log("Break potion container");
        Runtime.Scenes.Instantiate(Field, position)
            .Init(((ThrowPoisonSkillModel)Settings).PoisonSettings, Receiver)
            .StartAttackSequence();
    }
}
