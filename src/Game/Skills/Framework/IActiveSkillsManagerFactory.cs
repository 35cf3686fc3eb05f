using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Framework;

/// <summary>Makes a unit's set of skills.</summary>
public interface IActiveSkillsManagerFactory
{
    IActiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container);
}
