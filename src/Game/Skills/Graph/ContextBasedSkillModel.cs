/*
 * Pairs a skill's settings with the graph it walks, and builds the skill with services resolved
 * from the container.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Graph;

/// <summary>Settings of a <see cref="ContextBasedSkill"/>.</summary>
public sealed class ContextBasedSkillModel : ActiveSkillModel
{
    /// <summary>
    /// Serves as a prototype: each skill passes it to the pool and walks the copy rented for its
    /// unit.
    /// </summary>
    public required SkillContext Context { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new ContextBasedSkill(
        unit, this, container.Resolve<ISkillContextPool>(), container.Resolve<IGameFeaturesConfiguration>(),
        container.Resolve<IConfigProviderService>(), container.Resolve<IInputManager>());
}
