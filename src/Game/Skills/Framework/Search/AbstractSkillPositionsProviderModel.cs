using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Creates a positions provider for a unit.</summary>
public abstract class AbstractSkillPositionsProviderModel
{
    public abstract ISkillPositionsProvider Build(IUnit unit);
}
