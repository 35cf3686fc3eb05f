using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Throws a flask that breaks into a poison field.</summary>
public sealed class ThrowPoisonSkill(IUnit unit, ThrowPoisonSkillModel data, IConfigProviderService configProviderService)
    : AbstractThrowSkill<ThrowPoisonSkillModel, PoisonContainer>(unit, data, configProviderService)
{
    protected override SceneObject? Hand =>
        Data.MeshSpawnBonePath.Length > 0 ? Unit.Animator.GetBone(Data.MeshSpawnBonePath) : Unit.Animator.GetBone(Data.MeshSpawnBone);

    protected override float ThrowDelay => Data.ThrowDelay;
}
