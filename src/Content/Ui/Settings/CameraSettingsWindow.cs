using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Settings.Cameras;

namespace Skyline.Content.Ui.Settings;

/// <summary>A row for each of the camera's orbits, with a slider for its height and one for its distance.</summary>
internal static class CameraSettingsWindow
{
    private const float Step = 0.05f;

    public static Template<CameraSettingsPopupView> Create(UiKit kit) => UiKit.Popup("CameraSettings", root =>
    {
        var dialog = new Dialog(kit, root, "settings.camera", ViewSizeType.Medium);
        var rows = UiKit.Stack(dialog.Panel, "Orbits", isColumn: true, 14f).Fill(new Margins(44f, 54f, 44f, 30f));

        // The height ranges don't overlap, so the orbits always stay in order.
        var view = new CameraSettingsPopupView
        {
            BackButton = dialog.CloseButton,
            Top = AddOrbit(kit, rows, "camera.top", lowest: 3.2f, highest: 8f),
            Mid = AddOrbit(kit, rows, "camera.middle", lowest: 1f, highest: 3f),
            Bot = AddOrbit(kit, rows, "camera.bottom", lowest: 0.1f, highest: 0.8f),
        };
        dialog.FocusFirst(view.Top.HeightSlider);
        return view;
    });

    private static CameraOrbitSettingsControl AddOrbit(UiKit kit, Element rows, string key, float lowest, float highest)
    {
        var orbit = UiKit.Stack(rows, key, isColumn: true, 2f);
        kit.Phrase(orbit, "Name", TextRole.Heading, key).Color = Palette.Sun;
        var (heightSlider, heightLabel) = AddSlider(kit, orbit, "camera.height", lowest, highest);
        var (radiusSlider, radiusLabel) = AddSlider(kit, orbit, "camera.radius", 1.5f, 8f);
        return orbit.Object.Add(new CameraOrbitSettingsControl
        {
            HeightSlider = heightSlider,
            HeightLabel = heightLabel,
            RadiusSlider = radiusSlider,
            RadiusLabel = radiusLabel,
        });
    }

    /// <summary>One slider to a line, because left and right move the value and not the focus.</summary>
    private static (Slider Slider, Label Value) AddSlider(UiKit kit, Element orbit, string key, float min, float max)
    {
        var row = kit.Row(orbit, key);
        row.SizeDelta = new Vector2(0f, 54f);
        var slider = kit.Slider(row, "Slider");
        slider.Max = max;
        slider.Min = min;
        slider.Step = Step;
        slider.Element.SetWidth(520f);
        var value = kit.Text(row, "Value", TextRole.Heading);
        value.Alignment = AnchorPoint.Right;
        value.Element.SizeDelta = new Vector2(84f, 0f);
        return (slider, value);
    }
}
