using Skyline.Engine.Scenes;

namespace Skyline.Combat.Loot;

/// <summary>Drops loot that flies to a unit.</summary>
public interface ILootDropper
{
    void Drop(SceneObject target);
}
