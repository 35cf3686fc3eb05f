using Skyline.Ai;
using Skyline.Missions.Phases.Spawning;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Missions.Shared;

/// <summary>Lets an enemy mind nobody for so many seconds.</summary>
internal sealed record HoldStill(float Seconds) : ISpawnBehaviour
{
    public void Apply(IUnit unit)
    {
        var enemy = unit.Body.Transform!.Require<EnemyController>();
        enemy.EnableAI = false;
        CoroutineExtention.WaitAndStartInContainer(Seconds, () =>
        {
            if (unit is { IsExist: true, IsActive: true } && enemy.IsAlive)
            {
                enemy.EnableAI = true;
            }
        });
    }
}
