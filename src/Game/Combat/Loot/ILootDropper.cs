using Skyline.Engine.Scenes;

namespace Skyline.Combat.Loot;

/// <summary>Lets loot fly to somebody.</summary>
public interface ILootDropper
{
    void Drop(SceneObject target);
}
