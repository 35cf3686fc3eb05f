using System.Numerics;

namespace Skyline.Skills.Combat.Summons;

/// <summary>Creates, ticks and destroys the summons.</summary>
public interface ISummonsManager
{
    void Spawn<T>(Vector3 position, Quaternion rotation, T model) where T : SummonModel<T>;

    void DestroyAll();

    /// <summary>Destroys the summons of one kind of model.</summary>
    void DestroyAll<T>() where T : SummonModel<T>;
}
