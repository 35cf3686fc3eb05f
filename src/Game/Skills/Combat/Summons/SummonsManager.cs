using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Summons;

/// <inheritdoc cref="ISummonsManager"/>
public sealed class SummonsManager(IAssetDatabase assetDatabase, Container container) : ISummonsManager, ITick
{
    private readonly List<ISummon> _summons = [];

    public void Spawn<T>(Vector3 position, Quaternion rotation, T model)
        where T : SummonModel<T>
    {
        var thing =
            container.Resolve<IGameObjectFactory>().Instantiate(assetDatabase.GetGameObject(model.PrefabId), injectDependencies: true);
        thing.SetPositionAndRotation(position, rotation);
        var summon = thing.Require<IInitializableSummon<T>>();
        summon.Initialize(model);
        _summons.Add(summon);
    }

    public void DestroyAll()
    {
        while (_summons.Count > 0)
        {
            DestroyAt(0);
        }
    }

    public void DestroyAll<T>()
        where T : SummonModel<T>
    {
        for (var i = _summons.Count - 1; i >= 0; i--)
        {
            if (i < _summons.Count && _summons[i] is IInitializableSummon<T>)
            {
                DestroyAt(i);
            }
        }
    }

    public void Tick()
    {
        // A detonation can end the mission, which empties the list.
        for (var i = _summons.Count - 1; i >= 0; i = Math.Min(i, _summons.Count) - 1)
        {
            if (_summons[i] is Component { IsAlive: false } || _summons[i].IsNeedDestroy)
            {
                DestroyAt(i);
            }
            else
            {
                _summons[i].Tick(Runtime.Current.Clock.FrameTime);
            }
        }
    }

    private void DestroyAt(int index)
    {
        var summon = _summons[index];
        _summons.RemoveAt(index);

        // It may have been unloaded with its scene.
        if (summon is not Component { IsAlive: false })
        {
            summon.Destroy();
        }
    }
}
