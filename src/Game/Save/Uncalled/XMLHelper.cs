/*
 * Turns values into XML text and back through XmlSerializer, which works from T, so text must be
 * read with the type it was written with.
 */
using System.Xml.Serialization;

namespace Velmora.Game.Save.Uncalled;

public static class XMLHelper
{
    public static string Serialize<T>(T toSerialize)
    {
        using var text = new StringWriter();
        new XmlSerializer(typeof(T)).Serialize(text, toSerialize);
        return text.ToString();
    }

    public static T Deserialize<T>(string toDeserialize)
    {
        using var text = new StringReader(toDeserialize);
        return (T)new XmlSerializer(typeof(T)).Deserialize(text)!;
    }
}
