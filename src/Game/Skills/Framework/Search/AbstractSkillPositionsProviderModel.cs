using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Makes such places for a unit.</summary>
public abstract class AbstractSkillPositionsProviderModel
{
    public abstract ISkillPositionsProvider Build(IUnit unit);
}
