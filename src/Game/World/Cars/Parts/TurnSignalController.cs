using Skyline.Engine.Scenes;

namespace Skyline.World.Cars.Parts;

/// <summary>Switches a group of lamps.</summary>
public sealed class TurnSignalController(params SceneObject[] lamps)
{
    public void SetState(bool isOn)
    {
        foreach (var lamp in lamps)
        {
            lamp.IsActive = isOn;
        }
    }
}
