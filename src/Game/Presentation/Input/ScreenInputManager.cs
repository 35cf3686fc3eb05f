/*
 * Adds no polling of its own to the base class, whose LateTick still expires releases and reads
 * the stick.
 */
using Skyline.Configuration;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Presentation.Input;

/// <summary>Takes all button presses from the on-screen controls.</summary>
public sealed class ScreenInputManager(
    IPlayerInputActivator inputActivator, IWindowModelsFactory windowModelsFactory, IConfigProviderService configProvider)
    : AbstractInputManager(inputActivator, windowModelsFactory, configProvider)
{
    public override bool IsKeyboard => false;

    /// <summary>
    /// Empty, because presses arrive through Press and Release.
    /// </summary>
    protected override void OnTick()
    {
    }
}
