using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework.Passive;

/// <summary>Makes a unit's set of passive skills.</summary>
public interface IPassiveSkillsManagerFactory
{
    IPassiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container);
}
