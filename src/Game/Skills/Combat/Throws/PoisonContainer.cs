using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Combat.Throws;

/// <summary>A flask that leaves a poison field where it breaks.</summary>
public sealed class PoisonContainer : AbstractThrowableContainer
{
    public required ITemplate<PoisonField> Field { get; init; }

    protected override void BreakContainer(Vector3 position) => Runtime.Scenes.Instantiate(Field, position)
        .Init(((ThrowPoisonSkillModel)Settings).PoisonSettings, Receiver)
        .StartAttackSequence();
}
