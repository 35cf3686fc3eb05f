using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Units.Creation;
using Skyline.Units.Presets;

namespace Skyline.Missions.Phases.Environments;

/// <summary>Spawns a bystander when the environment first becomes active; it moves and is destroyed with the environment.</summary>
public sealed class SpawnEnvironmentNPCPlaceholderView(UnitPreset unitPreset) : SpawnEnvironmentUnitPlaceholderView
{
    private IUnitFactory _unitFactory = null!;

    [Inject]
    public void Construct(IUnitFactory unitFactory) => _unitFactory = unitFactory;

    protected override void OnStarted()
    {
        var unit = _unitFactory.SpawnNeutral(unitPreset, Object.Position, Quaternion.Identity);
        var body = unit.Body.Transform!;
        body.SetParent(Object, keepWorld: false);
        body.LocalPosition = Vector3.Zero;
        body.LocalRotation = Quaternion.Identity;
        foreach (var behaviour in SpawnBehaviours)
        {
            behaviour.Apply(unit);
        }
    }
}
