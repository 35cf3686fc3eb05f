using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Ui.Hud;

/// <summary>Warns of something that the hero senses.</summary>
public readonly record struct ShowAlertSignal(string Name, SceneObject Target, IUnit? Unit);
