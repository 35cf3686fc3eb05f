using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat;

/// <summary>Settings of a <see cref="YlvraDecodingSkill"/>.</summary>
public sealed class YlvraDecodingSkillModel : ActiveSkillModel
{
    public bool PlayBeginAnimation { get; init; }

    public AnimatorTriggerInfo BeginAnimation { get; init; } = new();

    public required AnimatorTriggerInfo LoopAnimation { get; init; }

    /// <summary>Held while decoding.</summary>
    public required PassiveSkillModel ShieldPassiveSkill { get; init; }

    /// <summary>Put at the unit's feet, turned as the unit is.</summary>
    public required GameObjectAssetId DecodingPanelAssetId { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new YlvraDecodingSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IAssetDatabase>(),
        container.Resolve<IGameObjectFactory>());
}
