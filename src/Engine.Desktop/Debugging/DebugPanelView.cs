using System.Numerics;
using ImGuiNET;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Debugging;

namespace Skyline.Engine.Desktop.Debugging;

/// <summary>Draws the debug panel over everything else.</summary>
internal sealed class DebugPanelView(Runtime runtime) : IDisposable
{
    private const ImGuiWindowFlags CornerFlags = ImGuiWindowFlags.NoDecoration | ImGuiWindowFlags.AlwaysAutoResize
        | ImGuiWindowFlags.NoFocusOnAppearing | ImGuiWindowFlags.NoNav | ImGuiWindowFlags.NoBackground;

    private static readonly Vector4 Red = new(1f, 0.4f, 0.35f, 1f);
    private static readonly Vector4 Yellow = new(1f, 0.85f, 0.3f, 1f);

    private readonly ImGuiBackend _backend = new();

    public void Draw(DebugPanel panel)
    {
        ImGuiBackend.BeginFrame(runtime);
        DrawLines(panel);
        var isVisible = DrawCorner(panel) || (panel.IsVisible && DrawWindow(panel) && panel.IsVisible);
        _backend.EndFrame();
        panel.IsVisible = isVisible;
    }

    public void Dispose() => _backend.Dispose();

    /// <summary>Returns whether the trigger button was clicked.</summary>
    private static bool DrawCorner(DebugPanel panel)
    {
        ImGui.SetNextWindowPos(new Vector2(0f, ImGui.GetIO().DisplaySize.Y), ImGuiCond.Always, Vector2.UnitY);
        ImGui.Begin("Corner", CornerFlags);
        if (panel.OverlayText is { } text)
        {
            ImGui.TextUnformatted(text);
        }

        var isClicked = false;
        if (panel is { IsTriggerEnabled: true, IsVisible: false })
        {
            var hasError = panel is { IsErrorNotificationEnabled: true, Console.UnreadError: not null };
            ImGui.PushStyleColor(ImGuiCol.Text, hasError ? Red : Vector4.One);
            isClicked = ImGui.SmallButton(hasError ? "F1 Error" : "F1 Debug");
            ImGui.PopStyleColor();
        }

        ImGui.End();
        return isClicked;
    }

    /// <summary>Returns false when the window's close button was clicked.</summary>
    private static bool DrawWindow(DebugPanel panel)
    {
        var isOpen = true;
        ImGui.SetNextWindowPos(new Vector2(16f), ImGuiCond.Once);
        ImGui.SetNextWindowSize(new Vector2(42f * ImGui.GetFontSize(), ImGui.GetIO().DisplaySize.Y - 64f), ImGuiCond.Once);
        if (ImGui.Begin("Debug", ref isOpen, ImGuiWindowFlags.NoCollapse) && ImGui.BeginTabBar("Tabs"))
        {
            DrawTab("Options", () => DrawOptions(panel));
            DrawTab("Console", () => DrawConsole(panel.Console));
            ImGui.EndTabBar();
            if (panel.Console.UnreadError is { } error)
            {
                Write(error.Split('\n')[0], Red);
            }
        }

        ImGui.End();
        return isOpen;
    }

    private static void DrawTab(string title, Action drawContent)
    {
        if (ImGui.BeginTabItem(title))
        {
            // Two lines stay free for the latest error.
            ImGui.BeginChild(title, new Vector2(0f, -2f * ImGui.GetTextLineHeightWithSpacing()));
            drawContent();
            ImGui.EndChild();
            ImGui.EndTabItem();
        }
    }

    private static void DrawOptions(DebugPanel panel)
    {
        foreach (var category in panel.Categories)
        {
            if (!ImGui.CollapsingHeader(category.Key.Title))
            {
                continue;
            }

            foreach (var option in category)
            {
                // Labels repeat, and ImGui tells controls apart by them.
                ImGui.PushID(option.GetHashCode());
                DebugOptionEditor.Draw(option);
                ImGui.PopID();
            }
        }
    }

    private static void DrawConsole(DebugConsole console)
    {
        console.UnreadError = null;
        foreach (var (level, message) in console.Entries)
        {
            Write(message, level switch { LogLevel.Error => Red, LogLevel.Warning => Yellow, _ => Vector4.One });
        }

        if (ImGui.GetScrollY() >= ImGui.GetScrollMaxY())
        {
            ImGui.SetScrollHereY(1f);
        }
    }

    private static void Write(string text, Vector4 color)
    {
        ImGui.PushStyleColor(ImGuiCol.Text, color);
        ImGui.PushTextWrapPos();
        ImGui.TextUnformatted(text);
        ImGui.PopTextWrapPos();
        ImGui.PopStyleColor();
    }

    private void DrawLines(DebugPanel panel)
    {
        var camera = runtime.Cameras.Output;
        var (toClipSpace, half) = (camera.View * camera.Projection, runtime.Ui.ScreenSize / 2f);
        foreach (var (from, to, color, _) in panel.Lines)
        {
            if (Project(from) is { } start && Project(to) is { } end)
            {
                ImGui.GetBackgroundDrawList().AddLine(start, end, ImGui.GetColorU32(new Vector4(color.R, color.G, color.B, color.A)), 2f);
            }
        }

        Vector2? Project(Vector3 point) => Vector4.Transform(point, toClipSpace) is { W: > 0.1f } clip
            ? half + half * new Vector2(clip.X, -clip.Y) / clip.W
            : null;
    }
}
