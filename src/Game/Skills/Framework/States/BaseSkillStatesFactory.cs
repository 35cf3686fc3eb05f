using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>The states that every skill can use.</summary>
public sealed class BaseSkillStatesFactory(IUnit unit) : AbstractSkillStatesFactory(unit);
